namespace com.game.module.Battle;

/// <summary>Below the player's head: whom the player attacks, and the choices that the map allows.</summary>
[InMain(MainPart.PkMode), InTemplate(BattleView.Template, "topleft/PKMode")]
public sealed partial class PKModeView : BaseView<PKModeView>
{
    private const int Modes = 6, Margins = 16;

    /// <summary>From the first mode on.</summary>
    private static readonly string[] pkModeNames =
        ["PKModeView_100", "PKModeView_300", "PKModeView_200", "PKModeView_400", "PKModeView_500", "PKModeView_600"];

    [Child("lab_mode")] private UIWidgetContainer btnMode;
    [Child("lab_mode")] private Label labMode;
    [Child("lab_mode/bg")] private Sprite bgSprite;
    [Child("tips")] private Sprite tips;
    [Child("tips/close")] private UIWidgetContainer beside;
    [Child("tips/select")] private Transform select;
    [Child("tips/grid")] private Lanternvale.Engine.UI.Grid grid;
    [Child("tips/grid/mode{0}", Modes, From = 1)] private UIWidgetContainer[] pkModesCont;

    public override bool IsCloseCantrol => false;

    private static uint[] Choices => MapParser.Instance.MapVo?.choice_pk ?? [];

    protected override void Init()
    {
        btnMode.onClick = OnOpenMode;
        beside.onClick = OnCloseTips;
        foreach (var (i, entry) in pkModesCont.Index()) entry.onClick = _ => OnPkModeChage((byte)(i + 1));
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(RoleMode.Instance, SetModeText, RoleMode.UpdatePKMode);
        WhileOpen.Listen(MapMode.Instance, SetModeText, MapMode.CHANGE_MAP);
    }

    protected override void HandleAfterOpenView()
    {
        OnCloseTips(null);
        SetModeText();
    }

    public void SetModeText()
    {
        var mode = MeVo.instance.pkMode;
        btnMode.SetActive(Choices.Length > 0);
        labMode.Text = mode is >= 1 and <= Modes ? Word(pkModeNames[mode - 1]) : "";
        (bgSprite.SpriteName, labMode.EffectColor) = (FightMode)mode switch
        {
            FightMode.PEACE => ("rw_zhuangtai", Color.Black),
            FightMode.ALL => ("rw_zhuangtai2", ColorConst.red),
            _ => ("rw_zhuangtai3", Color.Black),
        };
    }

    public void OnOpenMode(SceneObject go)
    {
        tips.Object.SetActive(!tips.Object.ActiveSelf);
        if (tips.Object.ActiveSelf) SetSelectList();
    }

    public void SetSelectList()
    {
        foreach (var (i, entry) in pkModesCont.Index()) entry.SetActive(Choices.Contains((uint)i + 1));
        tips.Height = (int)grid.CellHeight * pkModesCont.Count(static entry => entry.Object.ActiveSelf) + Margins;
        grid.Reposition();
        var present = pkModesCont.ElementAtOrDefault(MeVo.instance.pkMode - 1);
        select.Object.SetActive(present is { Object.ActiveSelf: true });
        if (present != null) select.Position = present.Transform.Position;
    }

    /// <summary>The label changes when the server has agreed.</summary>
    public void OnPkModeChage(byte index)
    {
        RoleMode.Instance.SetPKMode(index);
        OnCloseTips(null);
    }

    public void OnCloseTips(SceneObject? go) => tips.Object.SetActive(false);
}
