using System.Collections;
using com.game.module.Skill;

namespace com.world.bases;

/// <summary>The elf of a convoy. It shows how much it still carries, and glows when it has been robbed too often.</summary>
public partial class ElfDisplay : ActionDisplay
{
    private const byte Load = 5, RobbedOut = 3;
    private const float BarTime = 5;
    private const string Goods = "610122";

    private Label? _goodsNumLabel;
    private GuardEffectControler? effectController;

    private ElfVo? Elf => Vo as ElfVo;

    public override void SetVo(DisplayVo vo, bool reset)
    {
        base.SetVo(vo, true);
        if (Elf?.ConvoyVo is { } row) GoBase.Transform.LocalScale = new(row.model_radio * 0.01f);
    }

    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() != null || GoCloth == null) return;
        var controler = Control(go.Add<ActionControler>());
        AddAi<ElfAiController>(controler).ElfVo = Elf;
        (controler.BeAttackedController = go.GetOrAdd<BeAttackedControllerBase>()).meController = controler;
        effectController = GoCloth.GetOrAdd<GuardEffectControler>();
        ShowRobberies();
        TakeBox(touchable: false);
        Listen(Elf, DataUpdate);
        controler.StartRoutine(showNPCHeadInfo());
    }

    private IEnumerator showNPCHeadInfo()
    {
        yield return Wait.Seconds(1);
        if (HudView.Instance is not { } hud || Elf is not { } elf || Controller == null) yield break;
        if (hud.AddItem(elf.Name ?? "", Controller.Transform, HudView.Type.Elf, 18) is { } plate)
        {
            Controller.GoName = plate;
            if (plate.Get<Sprite>("goods") is { } icon)
            {
                icon.Atlas = AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon);
                icon.SpriteName = Goods;
            }
            _goodsNumLabel = plate.Get<Label>("num");
            plate.Get<Label>("label")?.Color = ColorOf(elf);
            UpdateGoodsNum();
        }
        var body = GoCloth!.Transform;
        var over = PointAt("name", (BoxCollider?.Size.Y ?? 0) * body.WorldScale.Y + body.LocalPosition.Y);
        if (hud.AddItem("health", over.Transform, HudView.Type.Monster, 18) is not { } bar) yield break;
        InitHealthView(bar);
        Controller.GoHealth = bar;
    }

    private static Color ColorOf(ElfVo elf) =>
        elf.Id == MeVo.instance.Id ? ColorConst.YELLOW_COLOR
        : SkillMode.Instance.CheckEmenyByFightMode(elf, MeVo.instance) ? ColorConst.RED_COLOR : ColorConst.GREEN_COLOR;

    public override void InitHealthView(SceneObject healthView)
    {
        _healthSlider = healthView.Find("health")?.Get<ProgressBar>();
        healthView.Get<Sprite>("health/foreground")?.SpriteName = "hp6";
        ShowHealth();
        UpdateGoodsNum();
        healthView.SetActive(true);
    }

    /// <summary>What is left of its load, and the glow of one that nobody can rob any more.</summary>
    internal void ShowRobberies()
    {
        UpdateGoodsNum();
        setEffectVisible(Elf?.RobbedTimes >= RobbedOut);
    }

    public void UpdateGoodsNum()
    {
        if (Elf is { } elf && _goodsNumLabel.Exists) _goodsNumLabel.Text = $"x{Load - elf.RobbedTimes}";
    }

    public void DataUpdate(int code)
    {
        if (code != BaseRoleVo.DATA_HP_UPDATE || !_healthSlider.Exists || Elf is not { } elf) return;
        ShowHealth();
        if (elf.CurHp == 0)
        {
            HpViewHide();
            return;
        }
        ShowBar(elf.RobbedTimes < RobbedOut);
        Timers.Replace(ref handler, BarTime, HpViewHide);
    }

    public void setEffectVisible(bool value) => effectController?.SetVisible(value);
}
