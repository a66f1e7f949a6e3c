namespace com.game.module.Muse;

/// <summary>The card of a knight or a fan. Their muse may remove, promote or invite them.</summary>
[InTemplate(MuseView.Template, "knightSuccess/tips")]
public sealed partial class MuseTipsView : MusePage<MuseTipsView>
{
    private const int LevelsALife = 150;

    [Child("up")] private Button btn_up;
    [Child("remove")] private Button btn_remove;
    [Child("mask")] private UIWidgetContainer btn_mask;
    [Child("name")] private Label lab_name;
    [Child("lvl")] private Label lab_lvl;
    [Child("tip")] private Label lab_popular;
    [Child("icon")] private SceneObject spr_icon;
    [Child("name/icon")] private Sprite spr_name;

    private PMuseFan fan = new();
    private bool isKnight;

    public void MyOpenView(PMuseFan fan, bool isKnight)
    {
        this.fan = fan;
        this.isKnight = isKnight || Mode.knightList.Exists(knight => knight.id == fan.id);
        OpenView();
    }

    protected override void Init()
    {
        btn_mask.onClick = _ => CloseView();
        btn_remove.onClick = _ => Decide(Mode.RemoveKnight);
        btn_up.onClick = _ =>
        {
            if (isKnight) Decide(Mode.UpKnight);
            else Mode.InviteKnight(fan.id);
        };
    }

    protected override void HandleAfterOpenView()
    {
        var lives = (fan.lvl - 1) / LevelsALife;
        lab_lvl.Text = lives < 1 ? LanguageManager.WithUnit($"{fan.lvl}", "MuseTipsView_200")
            : Word("MuseTipsView_100", lives, fan.lvl - lives * LevelsALife);
        lab_name.Text = Verbatim(fan.name);
        lab_popular.Text = $"{fan.weekRepu}";
        spr_name.SpriteName = UIUtils.GetVipSpriteName(fan.vip) ?? "";
        ShowFace(spr_icon, fan.id, fan.job, fan.customIcon);

        var mayDecide = Mode.IsOwnGroup && fan.id != MeVo.instance.Id;
        btn_remove.SetActive(mayDecide && isKnight);
        btn_up.SetActive(mayDecide && Mode.knightList.FirstOrDefault()?.id != fan.id);
        btn_up.label!.Text = Word(isKnight ? "MuseTipsView_400" : "MuseTipsView_300");
    }

    private void Decide(Action<ulong> request)
    {
        request(fan.id);
        Mode.RefreshMuseInfo(MeVo.instance.Id);
        CloseView();
    }
}
