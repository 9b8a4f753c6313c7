export { useEscape as useBackKey } from '@/presentation/hooks/keyboard.web';
