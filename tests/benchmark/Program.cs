using System.Globalization;
using LateInnings.Benchmark;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
using var bench = new Bench(args.FirstOrDefault());
bench.MeasurePictures("interface page", InterfacePage.Fill);
bench.MeasurePictures("field", MatchViews.FillField);
bench.MeasurePictures("at-bat view", MatchViews.FillAtBat);
bench.MeasureSteps("10,000 objects and 1,000 routines", Crowds.Fill);
