using System.Numerics;

namespace com.game.module.Role;

/// <summary>How a role is dressed.</summary>
public readonly record struct RoleLook(byte Job, uint Weapon, byte WeaponStar, uint Fashion, uint Wing, uint Mask);

/// <summary>A role among the thirteen things that it wears. It has no window of its own: it hangs in that of a host.</summary>
public abstract partial class PaperDoll<T> : BaseView<T> where T : PaperDoll<T>, new()
{
    /// <summary>Where it hangs below the page of a character sheet.</summary>
    protected static readonly Vector3 OnSheet = new(-418, 27, 0);

    /// <summary>Equipment of this type is never shown here.</summary>
    private const int NotWorn = 4;
    private const int Places = 13;

    /// <summary>For whoever clicks and does not hold the button.</summary>
    private const double LeastTimeToRead = 2;

    [Child("Background/rname")] private Label lab_rname;
    [Child("Background/lvl")] private Label labLvl;
    [Child("Background/zl")] protected Label zhanLi;
    [Child("Background/vip")] private Sprite spVip;
    [Child("Background/sld_jy")] private ProgressBar sld_jy;
    [Child("Background/sld_jy/label")] private Label lab_jy;
    [Child("Background/role_{0}", 3, From = 1)] private SceneObject[] callings;
    [Child("Background/modelContianer")] private ModelStage stage;
    [Child("Background/left/{0}", Places, From = 1)] private ItemContainer[] equipList;
    [Child("Background/btns/btn_{0}", 5, From = 1)] protected Button[] buttons;
    [Child] private SceneObject flowerTips;
    [Child] private SceneObject loveTips;

    private RoleLook shownLook;
    private double bonusShownAt;

    public override string url => "UI/Role/EquipList.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override bool waiting => false;

    public ItemContainer? currentSelectedItem { get; private set; }

    protected Button FlowerButton => buttons[3];
    protected Button LoveButton => buttons[4];

    public ItemContainer? GetFirstEquip() => GetEquipByPos(1);

    /// <param name="pos">The slot's number, from 1.</param>
    public ItemContainer? GetEquipByPos(int pos) => isInited && pos is >= 1 and <= Places ? equipList[pos - 1] : null;

    public void SetSelectItem(ItemContainer? selectItem)
    {
        currentSelectedItem = selectItem;
        foreach (var slot in equipList) slot.spriteHightlight.Object.SetActive(slot == selectItem);
    }

    protected abstract void OpenTips(PGoods goods, ItemContainer slot);

    /// <summary>Whether a click makes this slot the chosen one.</summary>
    protected virtual bool CanSelect(ItemContainer slot) => true;

    /// <summary>Whether a slot says how far its place is strengthened; its glow shows either way.</summary>
    protected virtual bool WritesStrengthening => true;

    protected abstract BonusTip FlowerBonus();

    protected abstract BonusTip LoveBonus();

    protected override void Init()
    {
        foreach (var slot in equipList)
        {
            slot.initContainer().setTipsActive(false);
            slot.onClick = _ => onEquipClicked(slot);
        }
        FlowerButton.onPress = (_, isHeld) => OnBonusPress(isHeld, () => FlowerBonus().ShowIn(flowerTips, standing: "curCharm"));
        LoveButton.onPress = (_, isHeld) => OnBonusPress(isHeld, () => LoveBonus().ShowIn(loveTips, standing: "loveValue"));
        spVip.Object.SetActive(GameConfig.FuncMode != FUNCTION_MODE.TW_CHECK);
    }

    protected void ShowText(string name, string level, byte vip, ulong exp, ulong expFull)
    {
        lab_rname.Text = Label.Verbatim(name);
        labLvl.Text = level;
        UIUtils.SetVipSprite(spVip, vip);
        sld_jy.Value = (float)exp / expFull;
        lab_jy.Text = $"{exp}/{expFull}";
    }

    protected void ShowFigure(RoleLook look)
    {
        if (look == shownLook) return;
        shownLook = look;
        foreach (var (index, calling) in callings.Index()) calling.SetActive(index + 1 == look.Job);
        stage.ShowRole(look.Job, look.Weapon, look.Fashion, look.Wing, look.WeaponStar, look.Mask);
    }

    /// <param name="places">How far each place has been developed.</param>
    protected void ShowGear(List<PGoods> worn, List<PEquipPos> places, uint medal)
    {
        foreach (var slot in equipList)
        {
            slot.Clear();
            Mark(slot, isFilled: false);
        }
        foreach (var goods in worn)
            if (VoUtils.GetEquiptVo(goods) is { type: not NotWorn } kind && SlotOf(kind.pos) is { } slot)
                ShowPiece(slot, goods, places.Find(place => place.pos == goods.pos));
        if (BaseDataMgr.instance.Find<SysMedal>(medal) is { } row) ShowMedal(SlotOf(GoodsConst.POS_MEDAL)!, row);
    }

    protected static double PowerOf(List<PGoods> worn) =>
        worn.Where(static goods => VoUtils.GetEquiptVo(goods)?.pos <= GoodsConst.POS_GLOVE).Sum(static goods => (double)(goods.equip.FirstOrDefault()?.fightPoint ?? 0));

    private ItemContainer? SlotOf(int position) => GoodsConst.EquipVoPos2Index(position) is var index and >= 0 ? equipList[index] : null;

    private void ShowPiece(ItemContainer slot, PGoods goods, PEquipPos? place)
    {
        slot.ShowWorn(goods, place);
        Mark(slot, isFilled: true, place);
        if (!WritesStrengthening) slot.labelTrans.Object.SetActive(false);
    }

    private static void ShowMedal(ItemContainer slot, SysMedal medal)
    {
        slot.Show(medal.unikey);
        slot.SetTipsStyle(1);
        slot.setItemCount((uint)medal.star, checkEmpty: false, forceShow: true);
        slot.SetNumStroke(TextEffect.Outline, new(0.757f, 0.353f, 0.039f));
        Mark(slot, isFilled: true);
    }

    /// <summary>An empty slot says what belongs there.</summary>
    private static void Mark(ItemContainer slot, bool isFilled, PEquipPos? place = null)
    {
        slot.SetActive("place", !isFilled);
        slot.Get<BoxCollider>()!.Enabled = isFilled;
        Write(slot.labelTrans, place is { stren: not 0 } ? $"+{place.stren}" : "");
        Write(slot.FindInChild<Label>("refine")!, place is { refine: not 0 } ? $"×{place.refine}" : "");

        static void Write(Label label, string text)
        {
            label.Text = text;
            label.Object.SetActive(text != "");
        }
    }

    private void OnBonusPress(bool isHeld, Action show)
    {
        if (!isHeld)
        {
            WhileOpen.After((float)Math.Max(0, bonusShownAt + LeastTimeToRead - Clock.Time), HideBonuses);
            return;
        }
        WhileOpen.Stop(HideBonuses);
        HideBonuses();
        show();
        bonusShownAt = Clock.Time;
    }

    private void HideBonuses()
    {
        flowerTips.SetActive(false);
        loveTips.SetActive(false);
    }

    private void onEquipClicked(ItemContainer slot)
    {
        if (CanSelect(slot)) SetSelectItem(slot);
        var at = slot.Transform.Position;
        if (GoodsConst.IsMedal(slot.GoodsId)) MedalTips.Instance.openViewByID(slot.GoodsId, PopupRule.A_AutoRule, at.X, at.Y, isShowGradeButton: true, istyle: 0);
        else if (slot.GoodsInfo is { } goods) OpenTips(goods, slot);
    }
}
