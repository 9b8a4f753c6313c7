import { showInPhoneFrame } from '@/presentation/phoneFrame';

// Importing the app starts it, which the page around the frame must not do.
if (!showInPhoneFrame()) require('@/presentation/registerApp');
