/*
 * Shows the sign-in reward named by ActivityMode.LoginRewardId and lets it be claimed. An id of 0
 * means there is none: OpenView then refuses to open, and updateReward closes a window that is
 * open. A change of the id arrives through the listener and redraws the window by way of
 * updateReward and Show. Show has two layouts, one with a figure on the stage and one with the
 * item alone.
 */
namespace com.game.module.Welfare;

/// <summary>The next reward for so many days of signing in: on the hero, if it can be worn or ridden.</summary>
public sealed partial class LoginGiftView : WindowView<LoginGiftView>
{
    private const uint Wing = 1, Fashion = 2, Mount = 3;

    [Child("btn_equip")] private Button btnGet;
    [Child("tips")] private Label labelTips;
    [Child("desc")] private Label labelDesc;
    [Child("itemReward")] private SceneObject goItemReward;
    [Child("itemReward/item")] private ItemContainer itemReward;
    [Child("itemReward/itemName")] private Label labelItemName;
    [Child("reward")] private ItemContainer itemGift;
    [Child("roleBg")] private ModelStage stage;

    private float posXBtn, posXLabelDesc;

    public override string url => "UI/GoodsSend/GoodsSendView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static ActivityMode Mode => ActivityMode.Instance;

    public override void OpenView()
    {
        if (Mode.LoginRewardId != 0) base.OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, updateReward, ActivityMode.UPDATE_LOGIN_REWARD_ID);

    public void updateReward()
    {
        // An id that has no row in the table leaves the window as it is.
        if (Mode.LoginRewardId == 0) CloseView();
        else if (BaseDataMgr.instance.GetDataById<SysLoginGiftVo>(Mode.LoginRewardId) is { } row) Show(row);
    }

    protected override void Init()
    {
        btnGet.onClick = static _ => Mode.GetLoginReward();
        // Both positions must be read before the first Show, which sets X to 0 for a reward
        // without a model and needs the old values to go back.
        posXBtn = btnGet.Transform.LocalPosition.X;
        posXLabelDesc = labelDesc.Transform.LocalPosition.X;
    }

    protected override void HandleAfterOpenView() => updateReward();

    private void Show(SysLoginGiftVo row)
    {
        // The row's id is also the number of days needed: id 7 on day 5 leaves 2 missing and
        // disables the button. The cast keeps the result signed, so id 3 on day 5 gives -2 and the
        // reward can be claimed.
        var missing = (long)row.id - Mode.LoginDay;
        // Needs at least two numbers, the first being the item whose name is shown.
        var reward = Prizes.OfJob(row.reward)!;
        var isWorn = row.model.Length > 0;
        labelTips.Text = Word("LoginGiftView_200", row.id);
        labelDesc.Text = missing > 0 ? $"[ffffff]{Word("LoginGiftView_400", missing)}[-]" : "";
        btnGet.label!.Text = Word(missing > 0 ? "LoginGiftView_500" : "LoginGiftView_300");
        btnGet.isEnabled = missing <= 0;

        goItemReward.SetActive(!isWorn);
        itemGift.Object.SetActive(isWorn);
        stage.Object.SetActive(isWorn);
        (isWorn ? itemGift : itemReward).Show(reward[0], reward[1]);
        labelItemName.ShowName(reward[0]);
        btnGet.Transform.LocalPosition = btnGet.Transform.LocalPosition with { X = isWorn ? posXBtn : 0 };
        labelDesc.Transform.LocalPosition = labelDesc.Transform.LocalPosition with { X = isWorn ? posXLabelDesc : 0 };
        if (isWorn) loadRoleMode(row);
        else stage.Clear();
    }

    private void loadRoleMode(SysLoginGiftVo row)
    {
        // The first model number may be read without a check because Show calls this only when the
        // list is not empty.
        var (me, id) = (MeVo.instance, row.model[0]);
        // A mount is shown by itself. Otherwise the hero appears with his own weapon, fashion and
        // wings, and only the rewarded piece is swapped: type 1 replaces the wings and keeps his
        // fashion.
        if (row.model_type == Mount) stage.ShowMount(id, star: 0);
        else stage.ShowRole(
            me.job, me.WeaponId, row.model_type == Fashion ? Prizes.OfJob(row.model) : me.fashionId, row.model_type == Wing ? id : me.WingId);
    }
}
