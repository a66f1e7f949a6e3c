using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>A dot for each page, that of the page shown lit and a little larger. It is told the page, or follows a list that centres its pages.</summary>
public sealed class PageIndex : Component
{
    private const int Depth = 100;
    private const float LitScale = 1.1f;

    private readonly List<Sprite> spriteList = [];

    [Stored] public Vector2 size { get; set; } = new(22, 22);

    /// <summary>From the middle of one dot to that of the next.</summary>
    [Stored] public float padding { get; set; } = 36;

    [Stored] public string hightligthSprite { get; set; } = "fanye_hightlight";
    [Stored] public string backgroundSprite { get; set; } = "fanye_background";
    [Stored] public string atlasName { get; set; } = AtlasManager.Common;

    /// <summary>The list that is followed. Its pages are called "1", "2" and so on; other children are hidden.</summary>
    [Stored] public CenterOnChild? centerOnChild { get; set; }

    /// <summary>Counted from 1.</summary>
    public int current { get; private set; }

    public int total { get; private set; }

    public void InitPage(int current, int total)
    {
        this.current = current;
        this.total = total;
        while (spriteList.Count < total) spriteList.Add(NewDot());
        var left = -padding * (total / 2) + (total % 2 == 0 ? size.X / 2 : 0);
        foreach (var (i, dot) in spriteList.Index())
        {
            var isLit = i + 1 == current;
            dot.Object.SetActive(i < total);
            dot.SpriteName = isLit ? hightligthSprite : backgroundSprite;
            dot.Transform.LocalPosition = new(left + i * padding, 0, 0);
            dot.Transform.LocalScale = new(isLit ? LitScale : 1);
        }
    }

    public void TurnTo(int num) => InitPage(num < 1 ? 1 : Math.Min(num, total), total);

    public void TurnLeft() => TurnTo(current - 1);

    public void TurnRight() => TurnTo(current + 1);

    public void RegisterOnCenter(CenterOnChild center)
    {
        centerOnChild?.OnFinished.Remove(Follow);
        centerOnChild = center;
        center.OnFinished.Add(Follow);
    }

    protected override void OnCreate()
    {
        if (centerOnChild != null) RegisterOnCenter(centerOnChild);
    }

    protected override void OnDestroy() => centerOnChild?.OnFinished.Remove(Follow);

    private void Follow()
    {
        if (int.TryParse(centerOnChild!.CenteredObject?.Name, out var page)) InitPage(page, centerOnChild.Object.Children.Count(static child => child.ActiveSelf));
    }

    private Sprite NewDot()
    {
        var dot = new SceneObject("page", Object) { Layer = Object.Layer }.Add<Sprite>();
        dot.Atlas = AtlasManager.Instance.GetAtlas(atlasName);
        dot.Width = (int)size.X;
        dot.Height = (int)size.Y;
        dot.Depth = Depth + spriteList.Count;
        return dot;
    }
}
