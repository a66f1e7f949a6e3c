using static com.game.consts.StoreShopConst;

namespace com.game.module.Mall;

/// <summary>Buys an entry for a friend. Gifts are paid with real diamonds.</summary>
[InTemplate(MallShopView.Url, "mall/buyMall/window/gift")]
public sealed partial class MallGiftView : SimpleView
{
    [Child("price/item")] private ItemContainer item;
    [Child("price/name")] private Label name;
    [Child("price/value")] private Label price;
    [Child("price/icon")] private Sprite priceIcon;
    [Child("need/value")] private Label total;
    [Child("need/icon")] private Sprite totalIcon;
    [Child] private Button friend, btn_buy, btn_close;
    [Child("friend/label")] private Label friendName;
    [Child] private SceneObject friendList;
    [Child("friendList/list/grid")] private RowList friends;

    private QuantityPicker quantity;
    private PLimitGoods plGoods;
    private byte openType = MallMode.ItemPage;
    private PRelationInfo? curFriend;

    public int BuyNum { get => quantity.Value; set => quantity.Value = value; }

    public void OpenView(PLimitGoods plGoods, byte openType)
    {
        this.plGoods = plGoods;
        this.openType = openType;
        quantity.Begin(plGoods is { sum: not 0, giveMax: not MallEntries.Unlimited } ? plGoods.giveMax : null);
        var isBound = (MoneyType)plGoods.moneyType is MoneyType.Diam_Bind or MoneyType.Diam_Bind_First;
        if (isBound) MessageManager.Show(Word("MallGiftView_100"));
        priceIcon.SpriteName = totalIcon.SpriteName = isBound ? getMoneyIconByMoneyType(MoneyType.Diamond) : plGoods.MoneyIcon;
        price.Text = $"{plGoods.price}";
        name.Text = plGoods.OwnName;
        name.Color = GoodsConst.GetColor(plGoods.Face.id);
        item.Show(plGoods.Face);
        friendList.SetActive(false);
        Show();
    }

    public void CloseView() => Hide();

    protected override void Init()
    {
        quantity = new(view!, () => total.Text = $"{(long)plGoods.price * BuyNum}");
        friend.onClick = _ => ShowFriends();
        btn_buy.onClick = _ => Give();
        btn_close.onClick = _ => CloseView();
    }

    private void ShowFriends()
    {
        friendList.SetActive(!friendList.ActiveSelf);
        friends.Show(FriendMode.Instance.friendsList, (row, one) =>
        {
            row.Text("title", Verbatim(one.name));
            row.Get<Label>("title").Color = one.isOnline == 1 ? ColorConst.Color1_color : ColorConst.GRAY_COLOR;
            row.OnClick(() =>
            {
                curFriend = one;
                friendName.Text = Verbatim(one.name);
                friendList.SetActive(false);
            });
        });
    }

    private void Give()
    {
        if (curFriend == null)
        {
            MessageManager.ShowError(Word("MallGiftView_200"));
            return;
        }
        MallMode.Instance.ApplyGiftGoods(curFriend.roleId, openType, plGoods.id, (uint)BuyNum);
        CloseView();
    }
}
