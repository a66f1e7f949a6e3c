using System.Diagnostics;
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Panels;
using Lanternvale.Engine;

// ContentBuilder: packs what has changed in content/ to build/content/.
// ContentBuilder tree <bundle>: prints the objects of a panel.
// ContentBuilder atlas <bundle> <picture.png>: writes an atlas as a picture.
var output = Path.Combine(Content.Project, "build", "content");
if (args is ["tree", var panel])
{
    ComponentType.Register(typeof(com.game.data.DesignTables).Assembly);
    TemplateTree.Print(Path.Combine(output, panel));
    return 0;
}
if (args is ["atlas", var bundle, var picture])
{
    AtlasPicture.Save(Path.Combine(output, bundle), picture);
    return 0;
}

var watch = Stopwatch.StartNew();
using var turn = Content.TakeTurn(output);
var (made, problems) = Builder.Build(Path.Combine(Content.Project, "content"), output);
foreach (var (file, line, text) in problems) Console.Error.WriteLine($"content/{file}({line}): error: {text}");
if (made > 0) Console.WriteLine($"content: {made} files packed in {watch.Elapsed.TotalSeconds:0.0} s");
return problems.Count == 0 ? 0 : 1;
