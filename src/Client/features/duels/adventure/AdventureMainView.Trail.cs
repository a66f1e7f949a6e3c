namespace com.game.module.Adventure;

// The flags and their chests, three to a stretch of the trail. A closed chest blocks all that follows it.
public sealed partial class AdventureMainView
{
    private const int StagesOfAStretch = 3;
    private const float EdgeMargin = 32, BobHeight = 30, BobSeconds = 0.5f, SpringStrength = 8;

    [Child("copys")] private ScrollView scroll;
    [Child("copys/grid")] private SceneObject trail;
    [Child("copys/grid/arrow")] private SceneObject arrow;
    [Child("copys/grid/arrow/sprite")] private SceneObject arrowSprite;
    [Child("tip")] private SceneObject chestTip;
    [Child("tip/background")] private Sprite chestTipGround;
    [Child("tip/gold")] private Label chestGold;

    private float scrollHome;

    public void UpdateAdventures(List<PAdventureInfo> stages)
    {
        if (!IsOpened) return;
        gameObject!.SetActive(true);
        UpdateHp();
        arrow.SetActive(false);
        var (isShown, isOpen) = (true, true);
        foreach (var (index, stage) in stages.Index())
        {
            if (trail.Get<Button>($"{index + 1}") is not { } flag) continue;
            var isNext = stage.status == AdventureMode.Open && isOpen;
            if (index > 0 && index % StagesOfAStretch == 0) isShown &= Uncover(index / StagesOfAStretch, isNext || stage.status == AdventureMode.Beaten);
            flag.SetActive(isShown);
            DrawFlag(flag, stage, index + 1, isNext);
            DrawChest(flag.Object.Get<Button>("chest")!, stage, isGolden: (index + 1) % StagesOfAStretch == 0);
            isOpen &= !IsChestDue(stage);
        }
        if (arrow.ActiveSelf) CenterOn(arrow.Transform.LocalPosition.X);
    }

    private static bool IsChestDue(PAdventureInfo stage) => stage is { status: AdventureMode.Beaten, rewardState: not AdventureMode.ChestOpened };

    private static void OpenPoints(PAdventureInfo stage, int place)
    {
        var panel = AdventureInfoView.Instance;
        panel.CurIndex = place;
        panel.PAdventureInfo = stage;
        panel.OpenView();
    }

    private void InitTrail()
    {
        scrollHome = scroll.Transform.LocalPosition.X;
        var bob = PositionTween.Begin(arrowSprite, BobSeconds, new(0, BobHeight, 0));
        bob.Style = PlayStyle.PingPong;
        bob.Easing = Easing.EaseOut;
    }

    private bool Uncover(int stretch, bool isReached)
    {
        trail.Find($"y{stretch}")!.SetActive(!isReached);
        trail.Find($"s{stretch}")!.SetActive(isReached);
        return isReached;
    }

    private void DrawFlag(Button flag, PAdventureInfo stage, int place, bool isNext)
    {
        var isBeaten = stage.status == AdventureMode.Beaten;
        flag.Object.Get<Sprite>("background")!.SpriteName = (place % StagesOfAStretch == 0 ? "huangqizi" : "hongqizi") + (isBeaten ? "2" : "");
        flag.Object.Find("Lock")!.SetActive(stage.status == AdventureMode.Unreached);
        flag.isEnabled = isNext || isBeaten;
        flag.onClick = _ => OpenPoints(stage, place);
        if (isNext) PointAt(flag.Transform);
    }

    private void DrawChest(Button chest, PAdventureInfo stage, bool isGolden)
    {
        var (isBeaten, isDue) = (stage.status == AdventureMode.Beaten, IsChestDue(stage));
        chest.Object.Get<Sprite>("background")!.SpriteName =
            isDue ? isGolden ? "gboxclose2" : "boxclose2" : isBeaten ? isGolden ? "Gboxopen" : "boxopen" : isGolden ? "gboxclose" : "boxclose";
        chest.isEnabled = isDue || !isBeaten;
        chest.onClick = isDue ? _ => Mode.ApplyAdventureReward(stage.adventureId) : null;
        chest.onPress = isBeaten ? null : (_, isPressed) => ShowChest(chest, stage, isPressed);
        if (isDue) PointAt(chest.Transform);
    }

    private void PointAt(Transform target)
    {
        arrow.SetActive(true);
        arrow.Transform.Position = target.Position;
    }

    private void ShowChest(Button chest, PAdventureInfo stage, bool isPressed)
    {
        chestTip.SetActive(isPressed);
        if (!isPressed) return;
        chestGold.Text = $"{(long)(BaseDataMgr.instance.GetAdventure(stage.adventureId)?.gold_reward ?? 0) * Mode.OldLevel}";
        chestTip.Transform.Position = chest.Transform.Position;
        if (chestTip.Transform.LocalPosition is { X: > 0 } at) chestTip.Transform.LocalPosition = at with { X = at.X - chestTipGround.Width };
    }

    /// <summary>Only what is out of sight, or nearly, is fetched.</summary>
    private void CenterOn(float x)
    {
        var (at, view) = (scroll.Transform.LocalPosition, scroll.Panel!.ViewSize.X);
        if (Math.Abs(x + at.X - scrollHome) < view / 2 - EdgeMargin) return;
        SpringPanel.Begin(scroll.Object, at with { X = scrollHome - Math.Clamp(x, 0, Math.Max(0, scroll.ContentBounds.Size.X - view)) }, SpringStrength);
    }
}
