/*
 * Checks that the widgets a view declares with Child attributes can be bound and are present in
 * its built template. ViewWidgets reads the declarations from a type, and ViewCheck compares them
 * with the bundles in a folder. SampleView and SamplePage are small declarations to try this on,
 * and SampleContent builds the templates they refer to.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Views;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests;

/// <summary>Stands for a panel's base class.</summary>
public abstract class SampleViewBase
{
    public SceneObject Root { get; set; } = null!;
    public SceneObject? FindChild(string path) => Root.Find(path);
    public C? FindInChild<C>(string? path = null) where C : class => Root.Get<C>(path);
    /// <summary>
    /// Does nothing by itself; the fields of SampleView are filled by an override generated into
    /// its other partial half.
    /// </summary>
    public virtual void BindWidgets() { }
}

public sealed partial class SampleView : SampleViewBase
{
    public string url => "UI/Test/TestView.assetbundle";
    [Child("main/btn_ok")] public Button btn_ok;
    [Child] public Label lab_name;
    [Child("main")] public SceneObject main;
    /// <summary>
    /// Numbers run from 1 while the array starts at 0, so stars[2] is the object stars/3.
    /// </summary>
    [Child("stars/{0}", 3, From = 1)] public Sprite[] stars;
}

[InTemplate("UI/Test/TestView.assetbundle", "main")]
public sealed partial class SamplePage
{
    /// <summary>
    /// The path counts from the page's own root, so this is main/btn_ok/label in the template.
    /// </summary>
    [Child("btn_ok/label")] public Label caption;
    public C? FindInChild<C>(string? path = null) where C : class => null;
}

public sealed class WidgetBindingTests : IDisposable
{
    private static readonly ViewWidgets Declared = ViewWidgets.Of(typeof(SampleView));
    private readonly SampleContent _content = new();

    public WidgetBindingTests() => Headless.Start();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void The_games_templates_have_what_its_views_need() =>
        Assert.Empty(ViewCheck.Problems(ViewWidgets.In(typeof(com.game.data.DesignTables).Assembly), Content.Folder));

    [Fact]
    public void Generated_code_finds_the_widgets()
    {
        var view = new SampleView
        {
            Root = _content.Open("""
                <box>
                  <box name="main"><Button name="btn_ok"><Label name="label"/></Button></box>
                  <Label name="lab_name"/>
                  <row name="stars"><Sprite name="{i}" repeat="1..3" sprite="dot"/></row>
                </box>
                """),
        };
        view.BindWidgets();

        Assert.Equal(("btn_ok", "lab_name", "main"), (view.btn_ok.Name, view.lab_name.Name, view.main.Name));
        Assert.Equal(["1", "2", "3"], view.stars.Select(star => star.Name));
        // The check reads the bundles that Open has just built, so it has to come after it.
        Assert.Empty(ViewCheck.Problems([Declared, ViewWidgets.Of(typeof(SamplePage))], _content.Output));
    }

    [Fact]
    public void The_check_names_what_is_missing_or_of_another_kind()
    {
        // Three faults are planted: btn_ok is a Sprite, lab_name is absent and the stars end at 2.
        // main is declared as a SceneObject, so a Label there is no fault.
        _content.Open("<box><Label name='main'><Sprite name='btn_ok'/></Label><row name='stars'><Sprite name='{i}' repeat='1..2' sprite='dot'/></row></box>");
        Assert.Equal(
        [
            "SampleView.btn_ok: UI/Test/TestView.assetbundle has no Button on 'main/btn_ok', only Sprite",
            "SampleView.lab_name: UI/Test/TestView.assetbundle has no object 'lab_name'",
            "SampleView.stars[2]: UI/Test/TestView.assetbundle has no object 'stars/3'",
        ], ViewCheck.Problems([Declared], _content.Output));
    }

    [Fact]
    public void A_first_template_has_all_that_its_view_declares()
    {
        // Open fails on any build problem, so the pieces and the sprite must be written before the
        // template is built. These stand-alone versions declare the parameters and hold just
        // enough for the widgets to appear.
        foreach (var piece in (string[])["view", "window", "text", "button"])
            _content.Write($"ui/parts/{piece}.xml", piece switch
            {
                "text" => "<part><Label/></part>",
                "button" => "<part text=''><Button/></part>",
                _ => "<part shade='' title='' close=''><box><children/></box></part>",
            });
        _content.Write("art/sheets/rows.xml", "<sprites atlas='common'><sprite name='liebiaodi1' size='8'/></sprites>");
        _content.Open(FirstTemplate.Write(Declared));
        Assert.Empty(ViewCheck.Problems([Declared], _content.Output));
    }
}
