using static com.game.consts.PropertyConst;

namespace com.game.module.DragonSpirit;

/// <summary>A piece that the dragon wears, or might.</summary>
public sealed partial class DragonSpiritEquiptTipsView : BaseView<DragonSpiritEquiptTipsView>
{
    /// <summary>For a piece in a locked place, for one of the bag, and for one that counts.</summary>
    public enum EquiptTipsState { NoBtns, CompareShow, EquipListShow }

    private const string AttrGap = "：", NameInk = "[9d7354]", Faint = "[a0a0a0]";
    private const int WeddingRing = 13, Share = 1, BesideCandidates = -248;

    [Child("item")] private ItemContainer itemShow;
    [Child] private Label lab_name, lab_quality, lab_job, lab_parts, lab_fightPoint;
    [Child("lab_fightPoint/jiantou")] private Sprite lab_fightjiantou;
    [Child] private SceneObject panel, activeno;
    [Child("panel/table")] private Table table;
    [Child("panel/table/baseAttr")] private SceneObject baseAttrGo;
    [Child("panel/table/superAttr")] private SceneObject superAttrGo;
    [Child("panel/table/bestAttribute")] private SceneObject bestAttributeGo;
    [Child("btnGrid/btn_replace")] private Button btn_replace;
    [Child("btnGrid/btn_demount")] private Button btn_demount;

    private EquiptTipsState state;
    private PGoods pgoodsShow = null!;

    public override string url => "UI/Tips/DragonSpiritEquiptTips/DragonSpiritEquiptTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    private byte Place => DragonSpiritMode.PlaceOf(pgoodsShow);

    public void OpenView(PGoods equip, EquiptTipsState state)
    {
        pgoodsShow = equip;
        this.state = state;
        OpenView();
    }

    public void CompareEquipt()
    {
        var worn = DragonSpiritMode.Instance.PieceAt(Place) is { } piece ? DragonSpiritView.FightValueCC(piece) : 0;
        var gain = (long)DragonSpiritView.FightValueCC(pgoodsShow) - worn;
        (lab_fightjiantou.SpriteName, lab_fightPoint.Text) = gain < 0 ? ("zhiyin_3", $"[FF0001]{-gain}") : ("zhiyin_2", $"[09C600]{gain}");
        lab_fightjiantou.Transform.LocalRotation = System.Numerics.Quaternion.CreateFromAxisAngle(System.Numerics.Vector3.UnitZ, (gain < 0 ? -1 : 1) * MathF.PI / 2);
    }

    /// <summary>Of the two attacks only one is told: the weapon's, if the piece has it.</summary>
    public void InitBaseAttr()
    {
        var values = GoodsConst.GetEquipProperty(pgoodsShow);
        var attack = from most in (PropertyConst[])[att_p_max, att_m_max]
            let range = (Min: values.GetValueOrDefault(most - 1), Max: values.GetValueOrDefault(most))
            where range != (0, 0)
            select $"{PlayerConst.getPropertyNameById(most, true)}{AttrGap}[09C600]{range.Min}-{range.Max}[-]";
        var others = from pair in values where pair is { Key: < att_p_min or > att_m_max, Value: not 0 } select $"{NameOf(pair.Key)}[5b3818]{pair.Value}[-]";
        SetAttrValue(baseAttrGo, NameInk + string.Join('\n', attack.Take(1).Concat(others)), "");
    }

    public void InitSuperAttr() => SetAttrValue(superAttrGo,
        Place is 0 or WeddingRing ? ""
        : !IdentifyPGoods.CanIdentify(pgoodsShow) ? Faint + Word("EquiptTipsView_5100")
        : !IdentifyPGoods.IsIdentify(pgoodsShow) ? Faint + Word("EquiptTipsView_5200")
        : string.Join('\n', pgoodsShow.equip[0].appraiseAttr.Select(static found =>
            ColorUtils.GetEquipColor(found.color, NameOf((PropertyConst)found.type) + (found.isPerc ? GearAttributes.ExactPercent(found.val) : found.val)))), "");

    /// <summary>For scripts: the tip itself leaves this section hidden.</summary>
    public void InitBestAttribute() => SetAttrValue(bestAttributeGo, NameInk + string.Join('\n', from extra in VoUtils.GetEquiptVo(pgoodsShow)?.extra_attr ?? []
        select $"{NameOf((PropertyConst)extra[0])}[09C600]+{(extra[1] == Share ? $"{extra[2] / 100}%" : extra[2])}[-]"), "");

    public void SetAttrValue(SceneObject go, string value, string title)
    {
        go.Get<Label>("lab_value")!.Text = value;
        if (title != "") go.Get<Label>("title")?.Text = title;
        go.SetActive(value != "");
    }

    protected override void Init()
    {
        btn_replace.onClick = _ =>
        {
            if (DragonSpiritView.Existing is { IsOpened: true } page) page.OfferFor(Place);
            CloseView();
        };
        btn_demount.onClick = _ =>
        {
            DragonSpiritViewControl.Instance.requestDemountOrDress(DragonSpiritMode.Demount, pgoodsShow.id, Place);
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        if (VoUtils.GetEquiptVo(pgoodsShow) is not { } row) return;
        ShowHead(row);
        transform!.LocalPosition = transform.LocalPosition with { X = state == EquiptTipsState.CompareShow ? BesideCandidates : 0 };
        panel.SetActive(state != EquiptTipsState.NoBtns);
        activeno.SetActive(state == EquiptTipsState.NoBtns);
        lab_fightPoint.Object.SetActive(state == EquiptTipsState.CompareShow);
        btn_demount.SetActive(state == EquiptTipsState.EquipListShow);
        btn_replace.SetActive(state == EquiptTipsState.EquipListShow);
        btn_replace.SetActive(RedDots.Node, DragonSpiritMode.Instance.CanImprove(Place));
        if (state == EquiptTipsState.NoBtns) return;
        if (state == EquiptTipsState.CompareShow) CompareEquipt();
        InitBaseAttr();
        InitSuperAttr();
        table.Reposition();
        panel.Get<ScrollView>()!.ResetPosition();
    }

    private static string NameOf(PropertyConst attribute) => PlayerConst.getPropertyNameById(attribute, false) + AttrGap;

    private void ShowHead(SysEquipVo row)
    {
        itemShow.ShowQuietly(pgoodsShow);
        itemShow.spriteIcon.Color = Color.White;
        lab_name.Text = VoUtils.GetEquipNameShow(pgoodsShow).InQuality(row.color);
        lab_quality.Text = row.grade + Word("EquiptTipsView_5500");
        lab_job.Text = row.job == 0 ? ColorConst.Color1Text(Word("EquiptTipsView_2900"))
            : ColorConst.Color4Text(Word("EquiptTipsView_3000")) + ColorConst.Color1Text(PlayerConst.getJobNameById((PlayerConst.PlayerJobConst)row.job));
        lab_parts.Text = ColorConst.Color4Text(Word("EquiptTipsView_3100")) + ColorConst.Color1Text(GoodsConst.GetEquipPosName(Place));
    }
}
