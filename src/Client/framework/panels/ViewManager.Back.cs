using System.Numerics;

namespace com.game.Public.core;

// The back key leaves a panel as the pointer would: by its cross, by the button that says no, by a click beside it, or by the way out of a place.
public static partial class ViewManager
{
    private const float TimeToNotice = 0.5f;

    [OfPlayer] private static double lostAt = double.MinValue;

    /// <summary>What the player was reading has gone without his doing, a moment ago: he may still mean that.</summary>
    public static bool HasJustLost => Clock.RealTime < lostAt + TimeToNotice;

    /// <summary>Something takes its time to appear: until then, and a moment longer, the player still means what was there before.</summary>
    internal static void LetAppear(float seconds) => lostAt = Clock.RealTime + seconds;

    internal static bool IsActing => UIEvents.CurrentTouch != null || Input.WentDown(Key.Back) || Input.WentDown(Key.Enter);

    /// <summary>Leaves the panel in front, once its show is over. False if none is open that can be left.</summary>
    public static bool GoBack()
    {
        var frontFirst = openViewList.Where(static view => Stands(view) && view.gameObject!.ActiveInWorld).OrderBy(static view => view.transform!.Position.Z).ToList();
        if (frontFirst.Select(WayOut).FirstOrDefault(static way => way != null) is not { } way)
            return AppMap.Hero != null && (frontFirst.Exists(WantsChoice) || MainTopRightView.Existing?.LiftTray() == true);
        GuideView.Existing?.globalHandler(way);
        UIEvents.Tap(way);
        return true;
    }

    /// <summary>Its shade lies over the screen, and nothing leaves it but a choice or the end of its show.</summary>
    private static bool WantsChoice(IView view) => view is not GuideView && UIEvents.At(Vector2.One)?.IsUnder(view.gameObject!) == true;

    /// <summary>A box that has come up in a panel is left before it.
    /// Otherwise its own button comes before those of the things in it, unless one of them covers it.</summary>
    private static SceneObject? WayOut(IView view)
    {
        if ((view is GuideView guide ? guide.Target : view.gameObject) is not { } panel) return null; // a lesson may hold the cross of a window
        var buttons = panel.GetAllBelow<UIWidgetContainer>()
            .Where(static one => one is Button button ? button.isEnabled : one.onClick != null).Select(static one => one.Object).ToList();
        return CrossInFront() ?? Named("close", "guanbi") ?? Named("cancel", "quxiao", "btn_return")
            ?? buttons.Find(static button => button.Name is "btn_cel" or "btn_back" or "back" or "btn_know" or "btn_jx" or "btn_danbei" && IsReachable(button))
            ?? buttons.Find(IsAllAround)
            ?? (view is { IsFullUI: true, IsCloseCantrol: true } ? buttons.Find(static button => button.Name == "btn_ok")
                : GuideModel.Instance.IsShowGuide ? null : Named("exit", "quit", "btnReturn")); // nobody leaves a place in the middle of a lesson

        SceneObject? CrossInFront()
        {
            var crosses = buttons.FindAll(static button =>
                button.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && LiesOnGround(button) && IsReachable(button));
            return crosses.FindLast(cross => !crosses.Exists(other => other.Parent!.IsUnder(cross.Parent!)));
        }

        SceneObject? Named(params string[] words) => buttons
            .Where(button => words.Any(word => button.Name.Contains(word, StringComparison.OrdinalIgnoreCase)) && IsReachable(button)).MinBy(Depth);

        int Depth(SceneObject one) => one == panel ? 0 : 1 + Depth(one.Parent!);
    }

    /// <summary>It belongs to a window or a box, whose ground keeps presses from what lies behind.</summary>
    private static bool LiesOnGround(SceneObject cross)
    {
        return IsGround(cross.Parent!) || cross.Parent!.Children.Any(IsGround);

        static bool IsGround(SceneObject part) =>
            part.Name == "mask" || part.Get<Sprite>() != null && part.Get<BoxCollider>() != null && part.Get<UIWidgetContainer>() == null;
    }

    private static bool IsReachable(SceneObject button)
    {
        var middle = ViewTree.uiCamera.WorldToScreen(button.Transform.Point(button.Get<BoxCollider>()?.Center ?? default));
        return UIEvents.At(new(middle.X, middle.Y)) == button;
    }

    /// <summary>It reaches from one corner of the screen to the other.</summary>
    private static bool IsAllAround(SceneObject button) =>
        UIEvents.At(Vector2.One) == button && UIEvents.At(new Vector2(App.Graphics.Width, App.Graphics.Height) - Vector2.One) == button;
}
