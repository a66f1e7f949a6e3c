using System.Numerics;

namespace com.game.module.Copy;

/// <summary>The card of a dungeon, made of the piece "dungeon-panel".</summary>
public abstract class DungeonPanel<T> : FoldingPanel<T> where T : DungeonPanel<T>, new()
{
    /// <summary>The exit comes to the main screen, since the top area is gone.</summary>
    protected virtual bool ShowsExit => true;

    public override bool TryOpen(BattleView battle)
    {
        var isItsMap = base.TryOpen(battle);
        if (isItsMap && ShowsExit) MainTopRightView.Instance.SetShowExit(true);
        return isItsMap;
    }

    /// <summary>For the piece "held-stars": the two stars that can be lost.</summary>
    protected void ShowStars(int lost)
    {
        for (var star = 0; star < 2; star++) FindInChild<Sprite>($"{Body}stars/{star}")!.SpriteName = star < lost ? "star01" : "star02";
        ShowVerdict(isMet: lost == 0);
    }

    protected void ShowVerdict(bool isMet)
    {
        FindInChild<Sprite>(Body + "wipe")!.SpriteName = isMet ? "g" : "x";
        FindInChild<Label>(Body + "wipe/label")!.Color = isMet ? ColorConst.GREEN_COLOR : ColorConst.red;
    }

    /// <summary>A total has grown, and swells for a moment.</summary>
    protected static void Pop(Label total, long num)
    {
        const float swelling = 0.2f, swollen = 0.1f;
        total.Text = $"X{num}";
        total.Transform.LocalScale = Vector3.One;
        Tweens.Scale(total.Object, new(1.5f, 1.5f, 1), swelling).Then(() => Tweens.Scale(total.Object, Vector3.One, 0).After(swollen));
    }
}
