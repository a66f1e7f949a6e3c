namespace com.game.module.main;

// What of the bar is to be seen: its rows fold away, all of it makes room for the menu, and most of it for a fight.
public sealed partial class MainTopRightView
{
    private const float RowsX = -4, RowsAwayX = 150, BarY = -3.5f, BarAwayY = 250;
    private const float SecondsToLook = 10;

    /// <summary>Further rows are scrolled to, so that the world stays in sight however many events run.</summary>
    private const int RowsInSight = 2;

    /// <summary>Catches the clicks on the rows while a menu lies over them.</summary>
    [Child("container/content/mask")] public SceneObject mask;
    [Child("container")] private SceneObject mainContainer;
    [Child("container/content")] private SceneObject content;
    [Child("container/content/horizontal")] private Panel horizontal;
    [Child("container/content/shade")] private Sprite shade;
    [Child("container/content/more")] private SceneObject moreRows;
    [Child("container/content/btn_hide")] private Button btn_hide;
    [Child("container/content/btn_show")] private Button btn_show;
    [Child("container/content/container/firstRow/btn_welfare/panel")] private SceneObject? Welfare;
    [Child("container/minMap")] private SceneObject minMap;

    /// <summary>The fight has folded the rows away, and not the player.</summary>
    private bool isFoldedForFight;

    private double lookedAtUntil;

    /// <summary>The tray with the small gifts has just come down, and any panel that opens would lift it.</summary>
    internal bool IsTrayLookedAt => Welfare is { ActiveInWorld: true } && Clock.RealTime < lookedAtUntil;

    private static bool HasTasksOfItsOwn => MapParser.Instance is { isLevelingPlace: true } or { isTeamDungeon: true } or { isDreamGorsa: true };

    public void OnHide(SceneObject? go)
    {
        ShowArrow(areRowsShown: false);
        if (horizontal.Transform.LocalPosition.X == RowsAwayX) Slide.Fade(horizontal.Object, false);
        else Slide.Across(horizontal.Object, false, RowsX, RowsAwayX);
    }

    public void OnShow(SceneObject? go)
    {
        var wasFolded = btn_show.Object.ActiveSelf;
        ShowArrow(areRowsShown: true);
        if (wasFolded) Slide.Across(horizontal.Object, true, RowsX, RowsAwayX);
    }

    public void HideIcons(bool isHide, bool setGongnengView)
    {
        if (isHide || HasTasksOfItsOwn && BattleView.Existing is { IsOpened: true }) OnHide(null); else OnShow(null);
    }

    public void SetActive(bool active)
    {
        if (!active) resetWelfare(); // it would come back with the bar
        Slide.Upwards(mainContainer, active, BarY, BarAwayY);
        ViewManager.OpenviewD ??= static () => Existing?.MakeWayForPanel();
    }

    public void resetWelfare() => Welfare?.SetActive(false);

    internal void LetLookAtTray() => lookedAtUntil = Clock.RealTime + SecondsToLook;

    /// <summary>What only floats past, such as a gain, and what closes leave the tray where it is.</summary>
    private void MakeWayForPanel()
    {
        if (ViewManager.hasOpen || Turns.IsTaken || Turns.IsBetweenMaps) resetWelfare();
    }

    /// <summary>Tells whether the tray with the small gifts was down.</summary>
    internal bool LiftTray()
    {
        var wasDown = Welfare is { ActiveInWorld: true };
        resetWelfare();
        return wasDown;
    }

    public void OnEnterBattle()
    {
        var hasSmallMap = MapParser.Instance.MapVo?.min_map == 1;
        minMap.SetActive(hasSmallMap);
        ShowChapter(isFighting: true);
        if (!HasTasksOfItsOwn) content.SetActive(false);
        else if (btn_hide.Object.ActiveSelf)
        {
            isFoldedForFight = true; // nobody should fight a boss behind them
            OnHide(null);
        }
        if (hasSmallMap || HasTasksOfItsOwn) btnMap1.Object.SetActive(false);
    }

    public void OnExitBattle()
    {
        minMap.SetActive(false);
        ShowChapter(isFighting: false);
        btnMap1.Object.SetActive(true);
        content.SetActive(true);
        if (isFoldedForFight) OnShow(null);
        isFoldedForFight = false;
    }

    private void ShowArrow(bool areRowsShown)
    {
        btn_hide.Object.SetActive(areRowsShown);
        btn_show.Object.SetActive(!areRowsShown);
        FitRows();
    }

    /// <summary>No row stays cut in half.</summary>
    private void StopAtRow()
    {
        var at = horizontal.Transform.LocalPosition;
        var row = Math.Clamp(MathF.Round(at.Y / FeatureButtons.Pitch), 0, Math.Max(RowsTaken - RowsInSight, 0));
        SpringPanel.Begin(horizontal.Object, at with { Y = row * FeatureButtons.Pitch });
    }

    private int RowsTaken => (Buttons.InRows + FeatureButtons.PerRow - 1) / FeatureButtons.PerRow;

    private void FitRows()
    {
        const float pitch = FeatureButtons.Pitch;
        horizontal.ClipSize = new(pitch * FeatureButtons.PerRow, pitch * RowsInSight + 4);
        horizontal.ClipCenter = new(FeatureButtons.RightX - pitch * (FeatureButtons.PerRow - 1) / 2, -pitch * (RowsInSight + 1) / 2);
        var overflows = Buttons.InRows > RowsInSight * FeatureButtons.PerRow;
        var scroll = horizontal.Get<ScrollView>()!;
        if (overflows) scroll.RestrictWithinBounds(instant: true);
        else scroll.MoveRelative(new(0, -horizontal.Transform.LocalPosition.Y, 0));
        scroll.Enabled = overflows;
        moreRows.SetActive(overflows && btn_hide.Object.ActiveSelf);
        if (overflows) scroll.UpdateScrollBars();

        // A single row stands well enough by itself; more need a quiet ground.
        var rows = Math.Min(RowsTaken, RowsInSight);
        shade.Object.SetActive(rows > 1 && btn_hide.Object.ActiveSelf);
        shade.Height = (int)pitch * rows + 2;
    }
}
