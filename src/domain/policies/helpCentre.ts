/** The help centre's first page. `hosts` are addresses such as "https://help.example". */
export const helpCentreStartPage = (
  hosts: { CA: string; US: string },
  residence: string,
  language: string,
) =>
  residence === 'US'
    ? `${hosts.US}/hc/en-us`
    : `${hosts.CA}/hc/${language === 'fr' ? 'fr-ca' : 'en-us'}`;

/**
 * The script that removes the site's header, breadcrumbs and footer and adds `label`. It stops at the first element
 * that a page lacks, and does nothing on the pages of other sites that an article links to.
 */
export const cleanUpScript = (startPage: string, label: string) => `(function () {
  if (location.origin !== new URL(${JSON.stringify(startPage)}).origin) return;
  var remove = function (selector) {
    var element = document.querySelector(selector);
    if (element) element.remove();
    return element;
  };
  if (!remove('header.header') || !remove('nav.sub-nav > ol')) return;
  var nav = document.querySelector('nav.sub-nav');
  nav.style.marginBottom = '2px';
  var title = document.createElement('div');
  title.textContent = ${JSON.stringify(label)};
  title.style.color = '#8E8E8E';
  title.style.fontSize = '18px';
  nav.appendChild(title);
  remove('footer.footer');
})();
true;`;
