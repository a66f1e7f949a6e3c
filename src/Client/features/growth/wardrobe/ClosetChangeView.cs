namespace com.game.module.Wardrobe;

/// <summary>The fitting room: the chosen look on the player's figure, and the one thing that can be done about it.</summary>
[InTemplate(RoleView.Template, "Closet/1/panel/huanhua")]
public sealed partial class ClosetChangeView : SimpleView
{
    private const string maskValueIndex = "maskValue";
    private const int FashionPlace = 11, WingPlace = 12;

    [Child] private SceneObject Panel1;
    [Child] private SceneObject Panel2;
    [Child("Panel1/stage")] private ModelStage stage;
    [Child("Panel1/worn_fashion")] private ItemContainer fashionItemGo;
    [Child("Panel1/worn_wing")] private ItemContainer wingItemGo;
    [Child("Panel1/fashion_place")] private Label fashionPlace;
    [Child("Panel1/wing_place")] private Label wingPlace;
    [Child("Panel1/ckb_mask")] private Toggle togMask;
    [Child("Panel1/tips")] private SceneObject tipsGo;
    [Child("Panel1/tips/slot")] private ItemContainer item;
    [Child("Panel1/tips/name")] private Label txtName;
    [Child("Panel1/tips/attr")] private Label txtAttr;
    [Child("Panel1/tips/time")] private Label txtTime;
    [Child("Panel1/tips/btn_operate")] private Button btnOperate;
    [Child("Panel2/picture")] private Sprite Contianer;
    [Child("Panel2/name")] private Label txtName2;
    [Child("Panel2/att")] private Label att;
    [Child("Panel2/btn_operate")] private Button btnOperate2;
    [Child] private Button btn_suit;
    [Child] private Button btn_totals;

    /// <summary>All that has been tried on stays on.</summary>
    public Dress Dress { get; private set; } = Dress.Mine;

    /// <summary>As the player has turned the figure.</summary>
    private float angle = new StagePose().Angle;

    public RoleDisplay? RoleModel => stage.Display as RoleDisplay;

    private static ClosetMode Mode => ClosetMode.Instance;
    private uint Mask => togMask.Value ? MeVo.instance.MaskId : 0;

    public void OnWardrobeSelect(uint id)
    {
        var look = ClosetMode.RowOf(id);
        tipsGo.SetActive(look != null);
        Panel1.SetActive(look is not { IsClothing: false });
        Panel2.SetActive(look is { IsClothing: false });
        if (look is { IsClothing: false }) OnShowQiPao(look);
        else if (look != null) OnShowWardrobe(look);
        if (Panel1.ActiveSelf) CheckChange(look == null ? Dress : Dress.Trying(look));
    }

    public void destoryModel() => stage.Clear();

    protected override void Init()
    {
        togMask.Value = LocalVarManager.GetInt(maskValueIndex, 1) == 1;
        togMask.OnChange.Add(OnMask);
        btn_suit.SetActive(false);
        btn_suit.onClick = static _ => ClosetSuitView.Instance.OpenView();
        btn_totals.onClick = static _ => ClosetPropertyTips.Instance.OpenView();
        fashionPlace.Text = GoodsConst.GetEquipPosName(FashionPlace);
        wingPlace.Text = GoodsConst.GetEquipPosName(WingPlace);
    }

    protected override void OnRemove() => angle = stage.Angle;

    private static string Fact(string name, object value) => $"[9d7354]{name}[5b3818]{value}";

    private static string Attribute(uint attribute, uint value) => Fact($"{ClosetMode.NameOf(attribute)}：", value);

    private static void ShowWorn(ItemContainer slot, uint id)
    {
        var look = ClosetMode.RowOf(id); // grown wings are none of the wardrobe's
        slot.ShowLook(look);
        slot.onClick = _ =>
        {
            if (look != null) ClosetView.Instance.SetCurSelectId(id, resetSelectBtn: false, nohide: false);
        };
    }

    protected override void Fill()
    {
        ShowWorn(fashionItemGo, MeVo.instance.fashionId);
        ShowWorn(wingItemGo, MeVo.instance.WingId);
        OnWardrobeSelect(ClosetView.Instance.curSelectId);
    }

    private void OnMask()
    {
        LocalVarManager.SetInt(maskValueIndex, togMask.Value ? 1 : 0);
        RoleModel?.ChangeMask(Mask, true);
    }

    /// <summary>Another outfit brings another body, which stands as the last one did.</summary>
    private void CheckChange(Dress wanted)
    {
        if (RoleModel is not { } figure) wanted.ShowOn(stage, Mask, new(Angle: angle));
        else if (wanted.Fashion != Dress.Fashion) wanted.ShowOn(stage, Mask, new(Angle: stage.Angle));
        else
        {
            figure.ChangeWeapon(wanted.Weapon.Id, wanted.Weapon.Star);
            figure.ChangeWing(wanted.Wing.Id, wanted.Wing.Star);
        }
        Dress = wanted;
    }

    private void OnShowWardrobe(SysWardrobeVo look)
    {
        item.ShowLook(look);
        txtName.ShowName(look);
        txtTime.Text = Fact(Word("ClosetChangeView_1300"), Mode.GetClosetTimeDesc(look.id));
        txtAttr.Text = Attribute(look.att[0], Mode.GetClosetBaseAttr(look.id));
        LookAction.For(look).PutOn(btnOperate);
    }

    private void OnShowQiPao(SysWardrobeVo look)
    {
        if (look.Kind == ClosetDataType.photoframe) ShowPicture(look.resource_id, 140, 128);
        else if (look.Kind == ClosetDataType.bubbles) ShowPicture(look.resource_id + 1, 206, 82);
        txtName2.ShowName(look);
        att.Text = string.Concat(look.att_2.Select(static pair => Attribute(pair[0], pair[1]) + "\n"));
        LookAction.For(look).PutOn(btnOperate2);
    }

    private void ShowPicture(uint sprite, int width, int height)
    {
        var depth = Contianer.Depth;
        Contianer.SetPhotoFrameIcon(sprite);
        Contianer.Width = width;
        Contianer.Height = height;
        Contianer.Depth = depth;
    }
}
