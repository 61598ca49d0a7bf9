using System.Runtime.CompilerServices;
using LateInnings.Benchmark;
using LateInnings.Season;

// Every match begins with the game's statics as they are now, before any page has changed them.
RuntimeHelpers.RunModuleConstructor(typeof(LiveMatch).Module.ModuleHandle);
Log.Writer = static line => Console.Error.Write(line.StartsWith("error", StringComparison.Ordinal) ? line + "\n" : "");
using var bench = new Bench(args.FirstOrDefault());
bench.MeasurePictures("interface page", InterfacePage.Fill);
bench.MeasurePictures("shop page", ShopPage.Scroll);
bench.MeasurePictures("shop page while it is filled", ShopPage.ScrollAndFill);
MatchViews.Measure(bench);
bench.MeasureSteps("10,000 objects and 1,000 routines", Crowds.Fill);
Bench.MeasureStart("from start to first picture");
