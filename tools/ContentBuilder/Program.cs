using System.Diagnostics;
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Panels;
using Lanternvale.ContentBuilder.Views;
using Lanternvale.Engine;

// ContentBuilder: packs what has changed in content/ to build/content/.
// ContentBuilder tree <bundle>: prints the objects of a panel.
// ContentBuilder new <view>: writes a first template with the widgets that a view class declares.
// ContentBuilder atlas <bundle> <picture.png>: writes an atlas as a picture.
var output = Path.Combine(Content.Project, "build", "content");
if (args is ["tree", var panel])
{
    ComponentType.Register(typeof(com.game.data.DesignTables).Assembly);
    TemplateTree.Print(Path.Combine(output, panel));
    return 0;
}
if (args is ["new", var name])
{
    var view = ViewWidgets.In(typeof(com.game.data.DesignTables).Assembly).FirstOrDefault(view => view.View.Name == name);
    if (view?.Address == null || view.Below != "")
    {
        Console.Error.WriteLine($"there is no view '{name}' that declares widgets with [Child] and has a url");
        return 1;
    }
    var file = Path.Combine(Content.Project, "content", "ui", Path.ChangeExtension(view.Address["UI/".Length..], "xml"));
    if (File.Exists(file))
    {
        Console.Error.WriteLine($"{file} is there already");
        return 1;
    }
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, FirstTemplate.Write(view));
    Console.WriteLine($"written: {file}");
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
