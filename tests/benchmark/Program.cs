using System.Globalization;
using LateInnings.Benchmark;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
using var bench = new Bench();
bench.MeasureSteps("10,000 objects and 1,000 routines", Crowds.Fill);
bench.MeasurePictures("interface page", InterfacePage.Fill);
