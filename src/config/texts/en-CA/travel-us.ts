const texts = {
  // Subtitle of the coverage table for trips within the USA and for trip protection
  'coverage_detail_usa_plus:p:sub_title': 'Travel Medical and Trip Protection',
};

export default texts;
