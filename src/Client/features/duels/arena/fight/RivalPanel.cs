namespace com.game.module.Arena;

/// <summary>The opponent's corner in a duel. It borrows the fight's clock and the main screen's exit button.</summary>
public abstract partial class RivalPanel<T> : BattlePanel<T> where T : RivalPanel<T>, new()
{
    private const uint NoLimit = 999_999;
    private const float BarSeconds = 0.5f;

    [Child("icon_touxiang")] private Sprite vserHeadSprite;
    [Child("noReborn/lv")] private Label level;
    [Child("noReborn/reborn")] private Label reborn;
    [Child("noReborn/reborn_caption")] private SceneObject rebornCaption;
    [Child("sld_hp")] private ProgressBar vserSldHp;
    [Child("sld_hp/hp")] private Label vserHealthLabel;
    [Child("sld_mp")] private ProgressBar vserSldMagic;
    [Child("sld_mp/hp")] private Label vserMagicLabel;

    private Label? remainTimeLabel;
    private Button? btnStop;
    private ulong oldVsHp;
    private int oldVsMp;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    /// <summary>None while it is not known.</summary>
    protected abstract PlayerVo? Rival { get; }

    public override bool TryOpen(BattleView battle)
    {
        if (!IsItsMap) return base.TryOpen(battle);
        battle.CloseTopView(MapParser.Instance.IsJueZhanYiJi);
        MainTopRightView.Instance.SetShowExit(true);
        SetObjects(battle._topTimeLabel2, MainTopRightView.Instance.btnExit);
        return base.TryOpen(battle);
    }

    public void SetObjects(Label time, Button stop)
    {
        remainTimeLabel = time;
        btnStop = stop;
        stop.SetActive(true);
        stop.onClick = ExitOnClick;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, UpdateLeftTime, MapMode.EVENT_CODE_UPDATE_LEFTTIME);

    public override void Update()
    {
        if (IsItsMap && Rival is { } rival && (rival.CurHp != oldVsHp || (int)rival.CurMp != oldVsMp)) UpdateVserInfo(rival);
    }

    protected virtual void ExitOnClick(SceneObject? go) => MainTopRightView.Instance.StopGame(go);

    /// <summary>Told whenever the clock is written.</summary>
    protected virtual void OnTimeLeft(int seconds) { }

    protected virtual string HealthText(ulong left, ulong whole) => VoUtils.GetHpStringValue(left, whole);

    protected override void HandleAfterOpenView() => ShowRival();

    protected void ShowRival()
    {
        if (Rival is not { } rival) return;
        UpdateVserInfo(rival);
        UpdatePlayersInfo(rival);
    }

    protected override void HandleBeforeCloseView() => btnStop?.onClick = MainTopRightView.Instance.StopGame;

    protected void UpdateLeftTime()
    {
        var isLimited = MapMode.expire != NoLimit;
        remainTimeLabel?.Object.SetActive(isLimited);
        if (isLimited) SetLeftTimeValue();
        WhileOpen.Every(1, SetLeftTimeValue);
    }

    private void SetLeftTimeValue()
    {
        if (!IsItsMap)
        {
            WhileOpen.Stop(SetLeftTimeValue);
            return;
        }
        var seconds = Deadline.At(MapMode.EndTimestamp).SecondsLeft;
        remainTimeLabel?.Text = TimeUtil.GetTimeMmss(seconds);
        OnTimeLeft(seconds);
    }

    private void UpdatePlayersInfo(PlayerVo rival)
    {
        vserHeadSprite.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(rival.job);
        var (rebirths, inThisLife) = VoUtils.GetLevelString((uint)rival.Level, true);
        reborn.Text = rebirths;
        level.Text = inThisLife ?? "";
        rebornCaption.SetActive(rebirths != "");
    }

    private void UpdateVserInfo(PlayerVo rival)
    {
        oldVsHp = rival.CurHp;
        oldVsMp = (int)rival.CurMp;
        var mana = Math.Max(oldVsMp, 0);
        vserHealthLabel.Text = HealthText(oldVsHp, rival.Hp);
        vserMagicLabel.Text = $"{mana}/{rival.Mp}";
        SlideTo(vserSldHp, oldVsHp, rival.Hp);
        SlideTo(vserSldMagic, mana, rival.Mp);
    }

    private static void SlideTo(ProgressBar bar, float now, float full) => TweenSlider.Begin(bar.Object, BarSeconds, full > 0 ? now / full : 0, PlayStyle.Once);
}
