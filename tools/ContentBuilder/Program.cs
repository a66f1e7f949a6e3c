using System.Diagnostics;
using Lanternvale.ContentBuilder;

// ContentBuilder [content folder] [output folder]: packs what has changed.
var content = args.ElementAtOrDefault(0) ?? Path.Combine(Content.Project, "content");
var output = args.ElementAtOrDefault(1) ?? Path.Combine(Content.Project, "build", "content");
var watch = Stopwatch.StartNew();
using var turn = Content.TakeTurn(output);
var (made, problems) = Builder.Build(content, output);
foreach (var problem in problems) Console.Error.WriteLine($"content/{problem}");
if (made > 0) Console.WriteLine($"content: {made} files packed in {watch.Elapsed.TotalSeconds:0.0} s");
return problems.Count == 0 ? 0 : 1;
