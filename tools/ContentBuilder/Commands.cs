/*
 * Runs the builder's commands on the project's own folders: sources come from content, bundles lie
 * in build/content. Each method returns the exit code, and foreseen failures go through Fail,
 * which prints to the error stream and gives 1. Pack is the command here that calls Builder.Build,
 * while PrintTree and SaveAtlas work on the bundle already lying in the output folder.
 * WriteFirstTemplate writes into the sources instead.
 */
using System.Diagnostics;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Language;
using Lanternvale.ContentBuilder.Maps;
using Lanternvale.ContentBuilder.Panels;
using Lanternvale.ContentBuilder.Views;

namespace Lanternvale.ContentBuilder;

/// <summary>What the program can be asked to do. Each command gives the exit code.</summary>
internal static class Commands
{
    private static readonly string Source = Path.Combine(Content.Project, "content"), Output = Path.Combine(Content.Project, "build", "content");

    /// <summary>Packs what has changed; problems come in the form that build tools and editors understand.</summary>
    public static int Pack()
    {
        var watch = Stopwatch.StartNew();
        // Held until the method returns, so a second process that packs into the same folder waits
        // in TakeTurn instead of writing among these files.
        using var turn = Content.TakeTurn(Output);
        var (made, problems) = Builder.Build(Source, Output);
        foreach (var (file, line, text) in problems) Console.Error.WriteLine(file == "" ? $"content: error: {text}" : $"content/{file}({line}): error: {text}");
        // These are warnings only: they leave the exit code alone, and a run that made nothing
        // does not repeat them.
        if (made > 0 && problems.Count == 0)
            foreach (var (file, line, text) in Tables.Fit.Problems(Content.Project))
                Console.Error.WriteLine($"{(file.StartsWith("src/") ? "" : "content/")}{file}({line}): warning: {text}");
        if (made > 0) Console.WriteLine($"content: {made} files packed in {watch.Elapsed.TotalSeconds:0.0} s");
        return problems.Count == 0 ? 0 : 1;
    }

    public static int CheckKeys()
    {
        var problems = KeyCheck.Problems(Content.Project).ToList();
        return problems.Count == 0 ? 0 : Fail(string.Join('\n', problems));
    }

    public static int PrintTree(string bundle)
    {
        Builder.KnowComponents();
        TemplateTree.Print(Path.Combine(Output, bundle));
        return 0;
    }

    public static int SaveAtlas(string bundle, string picture)
    {
        AtlasPicture.Save(Path.Combine(Output, bundle), picture);
        return 0;
    }

    public static int SaveMap(string map, string picture, string? column = null, string? row = null)
    {
        var file = Path.Combine(Source, "maps", map);
        // A view needs both numbers; with only a column given, the whole map is drawn.
        if (column == null || row == null) MapPicture.SaveWhole(file, picture);
        else MapPicture.SaveView(file, picture, int.Parse(column), int.Parse(row));
        return 0;
    }

    public static int WriteFirstTemplate(string name)
    {
        var view = ViewWidgets.In(typeof(com.game.data.DesignTables).Assembly).FirstOrDefault(view => view.View.Name == name);
        if (view?.Address == null || view.Below != "") return Fail($"there is no view '{name}' that declares widgets with [Child] and has a url");
        // The address "UI/Bag/BagView.assetbundle" becomes content/ui/Bag/BagView.xml.
        var file = Path.Combine(Source, "ui", Path.ChangeExtension(view.Address["UI/".Length..], "xml"));
        // An existing template is never overwritten, so work done on it by hand survives a second
        // call.
        if (File.Exists(file)) return Fail($"{file} is there already");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, FirstTemplate.Write(view));
        Console.WriteLine($"written: {file}");
        return 0;
    }

    public static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
