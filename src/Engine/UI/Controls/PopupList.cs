/*
 * Keeps a chosen string and, on a click, builds a temporary list of rows from which another can be
 * picked. Open hangs the list on the outermost window's object and starts listening to presses
 * everywhere; a click on a row sets Value and then closes. Close undoes both steps of Open, and is
 * also reached by a second click, a press elsewhere, or the widget being disabled. The list object
 * in _list is what decides whether the popup counts as open.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Shows one of several entries; a click opens the list to choose another.</summary>
public sealed class PopupList : UIWidgetContainer
{
    private const int DepthAboveWindow = 90, SideRoom = 10;
    private SceneObject? _list;

    public List<string> Items = [];

    /// <summary>Shows the chosen entry.</summary>
    [Stored] public Label? Caption { get; set; }

    /// <summary>Where the list takes its looks from.</summary>
    [Stored] public Atlas? Atlas { get; set; }
    [Stored] public string BackgroundSprite { get; set; } = "";
    [Stored] public string HighlightSprite { get; set; } = "";
    [Stored] public int RowHeight { get; set; } = 32;

    public CallbackList OnChange { get; } = new();

    public bool IsOpen => _list.Exists;

    [Stored]
    public string Value
    {
        get;
        set
        {
            // Picking the entry that is already chosen ends here, so no callbacks run for it.
            if (field == value) return;
            field = value ?? "";
            Caption?.Text = field;
            // Before the widget runs, a new value only changes the caption; OnCreate writes the
            // caption again from Value.
            if (IsRunning) OnChange.Run();
        }
    } = "";

    public override void OnClick()
    {
        if (IsOpen) Close();
        else if (Enabled) Open();
        base.OnClick();
    }

    public void Open()
    {
        // Nested panels are climbed to the outermost one, whose object becomes the parent and
        // whose depth the list is raised above.
        if (IsOpen || Items.Count == 0 || Panel.Above(Object) is not { } window) return;
        while (window.Outer is { } outer) window = outer;
        var bounds = WidgetBounds.Of(Object);
        var area = new Vector4(bounds.Min.X, bounds.Min.Y, bounds.Max.X, bounds.Max.Y);
        // The 8 leaves 4 units above and below the rows: 3 rows of 32 give a height of 104.
        var height = Items.Count * RowHeight + 8;
        // The list hangs below the widget only if its lower edge stays above -1 in world height;
        // otherwise it stands on the upper edge.
        var hangsDown = Transform.Point(new(0, area.Y - height, 0)).Y > -1;

        _list = new("drop-down", window.Object);
        _list.Transform.Position = Transform.Point(new(area.AreaCenter.X, hangsDown ? area.Y - height / 2f : area.W + height / 2f, 0));
        _list.Add<Panel>().Depth = window.Depth + DepthAboveWindow;
        var width = (int)area.AreaSize.X;
        AddSprite(_list, BackgroundSprite, width, height);
        WidgetBounds.FitCollider(_list);
        // Rows are centred on y, counted from the list's middle: with 3 rows of 32 they lie at 32,
        // 0 and -32.
        for (var i = 0; i < Items.Count; i++) AddRow(_list, i, width - 8, height / 2f - 4 - RowHeight * (i + 0.5f));
        UIEvents.Presses.Add(CloseOnPressOutside);
    }

    public void Close()
    {
        UIEvents.Presses.Remove(CloseOnPressOutside);
        _list?.Destroy();
        _list = null;
    }

    protected override void OnCreate() => Caption?.Text = Value;

    protected override void OnDisable() => Close();

    private void AddRow(SceneObject list, int index, int width, float y)
    {
        var row = new SceneObject(index.ToString(), list);
        row.Transform.LocalPosition = new(0, y, 0);
        var highlight = AddSprite(new("highlight", row), HighlightSprite, width, RowHeight);
        highlight.Object.SetActive(Items[index] == Value);
        var label = new SceneObject("label", row).Add<Label>();
        label.Width = width - 2 * SideRoom;
        label.Height = RowHeight;
        if (Caption != null)
        {
            label.Font = Caption.Font;
            label.FontSize = Caption.FontSize;
            label.Color = Caption.Color;
            label.Alignment = Caption.Alignment;
        }
        label.Text = Items[index];
        row.Add<BoxCollider>().Size = new(width, RowHeight, 0);

        var touch = row.Add<UIWidgetContainer>();
        touch.onHover = (_, over) => highlight.Object.SetActive(over);
        touch.onClick = _ =>
        {
            // Value comes first, so OnChange callbacks run while the list is still open.
            Value = Items[index];
            Close();
        };
    }

    private Sprite AddSprite(SceneObject on, string name, int width, int height)
    {
        var sprite = on.Add<Sprite>();
        sprite.Atlas = Atlas;
        sprite.SpriteName = name;
        sprite.Kind = SpriteKind.Sliced;
        sprite.Width = width;
        sprite.Height = height;
        return sprite;
    }

    private void CloseOnPressOutside(SceneObject? pressed)
    {
        // A press on the widget itself is left to OnClick; closing here would make that click open
        // the list again. A press on nothing closes it.
        if (pressed == Object || pressed != null && _list != null && (pressed == _list || pressed.IsUnder(_list))) return;
        Close();
    }
}
