/*
 * Draws developer texts and buttons from a pool of reusable items. Text and Button each take the
 * next item of a Sheet, which is created on first use, and fill it anew. The sheet's late step
 * hides the items that were not taken and starts counting from the first again. An item is known
 * only by its place in the order of calls, so a button must be asked for in the same order from
 * frame to frame to find the click that its item has kept.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Plain texts and buttons for developers, in front of everything. They are asked for anew in every frame: what is not asked for is
/// gone. Places count in interface units from the window's top left.
/// </summary>
public static class DebugScreen
{
    /// <summary>
    /// Made again by Next when it no longer exists.
    /// </summary>
    private static Sheet? _sheet;

    /// <summary>
    /// A size of zero is what tells Show to leave out the plate and the collider.
    /// </summary>
    public static void Text(string text, float x, float y, Color color) => Next(x, y).Show(text, color, Vector2.Zero);

    /// <summary>True once for every click.</summary>
    public static bool Button(string text, float x, float y, float width, float height)
    {
        var button = Next(x, y);
        button.Show(text, Color.White, new(width, height));
        return button.TakeClick();
    }

    private static Item Next(float x, float y)
    {
        if (!_sheet.Exists) _sheet = Sheet.Create();
        var item = _sheet.Next();
        // Turns a place counted from the top left, y downwards, into one counted from the middle,
        // y upwards. In a view of 1280 by 720, (10, 20) becomes (-630, 340).
        item.Transform.LocalPosition = new(x - UIRoot.ViewSize.X / 2, UIRoot.ViewSize.Y / 2 - y, 0);
        return item;
    }

    private sealed class Sheet : Component
    {
        private readonly List<Item> _items = [];
        private int _used;

        public static Sheet Create()
        {
            var sheet = new SceneObject("debug screen") { Layer = Layers.TopUI, SurvivesSceneChange = true };
            // The greatest depth also puts these buttons before other panels in HitTest, among
            // what the same camera sees.
            sheet.Add<Panel>().Depth = int.MaxValue;
            return sheet.Add<Sheet>();
        }

        public Item Next()
        {
            if (_used == _items.Count) _items.Add(new SceneObject("item", Object).Add<Item>());
            _items[_used].Object.SetActive(true);
            return _items[_used++];
        }

        protected override void OnLateStep()
        {
            // Set in each late step, so the sheet follows a change of UnitSize.
            Transform.LocalScale = new(UIRoot.UnitSize);
            // With five items in the pool and three taken, items 3 and 4 are hidden. They stay in
            // the list for later frames.
            for (var i = _used; i < _items.Count; i++) _items[i].Object.SetActive(false);
            _used = 0;
        }
    }

    private sealed class Item : UIWidgetContainer
    {
        private Plate _plate = null!;
        private Label _label = null!;
        private BoxCollider _touch = null!;
        /// <summary>
        /// Keeps a click from the moment the input events tell of it until Button next asks for
        /// this item.
        /// </summary>
        private bool _wasClicked;

        public void Show(string text, Color color, Vector2 size)
        {
            var isButton = size != Vector2.Zero;
            _label.Text = text;
            _label.Color = color;
            _plate.Enabled = isButton;
            _touch.Enabled = isButton;
            _label.Transform.LocalPosition = isButton ? new(6, -2, 0) : Vector3.Zero;
            _plate.Width = (int)size.X;
            _plate.Height = (int)size.Y;
            // The plate hangs from its top left corner, so the middle of the collider lies half
            // the size to the right and down: (50, -10) for a button of 100 by 20.
            _touch.Center = new(size.X / 2, -size.Y / 2, 0);
            _touch.Size = new(size, 0);
        }

        public bool TakeClick()
        {
            var clicked = _wasClicked;
            // Cleared on reading, or one click would count again in the next frame.
            _wasClicked = false;
            return clicked;
        }

        public override void OnClick() => _wasClicked = true;

        protected override void OnCreate()
        {
            _plate = Object.Add<Plate>();
            _touch = Object.Add<BoxCollider>();
            _label = new SceneObject("text", Object).Add<Label>();
            _label.Depth = 1;
            _label.Pivot = Pivot.TopLeft;
            _label.Overflow = Overflow.Free;
            _label.FontSize = 13;
            _label.UseMarkup = false;
            _label.Effect = TextEffect.Outline;
            _label.EffectColor = Color.Black;
        }
    }

    private sealed class Plate : Widget
    {
        public Plate()
        {
            Pivot = Pivot.TopLeft;
            Color = new(0.2f, 0.2f, 0.25f, 0.85f);
        }

        protected override void Fill(GeometryBuilder geometry) => geometry.Quad(LocalArea, default, Color.Pack());
    }
}
