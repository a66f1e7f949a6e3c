/*
 * Handles the hub's rewards for rating, account binding, sharing and inviting. InitOffers wires
 * the buttons, whose handlers call the SDK or ActivityMode. ShowRating and CountInvitations run on
 * each Fill of the hub, whereas ShowBinding and ShowInvitations run when their tab is opened. The
 * two share handlers are static because the invitation page uses them as well.
 */
using static com.game.module.Welfare.ActivityConstant;
using static com.game.module.Welfare.ActivityMode;

namespace com.game.module.Welfare;

// Rewards for what is done outside the game: rating it, binding the account, sharing and inviting.
public sealed partial class ActivityView
{
    private const int RatingGoods = 4;

    [Child("right_hp")] private SceneObject hpflObj;
    [Child("right_hp/btn_get")] private Button btn_hpGet;
    [Child("right_hp/items")] private RewardStrip hpflGoods;
    [Child("invitehead")] private SceneObject fbInviteObj;
    [Child("invitehead/btn_fb_share")] private Button btn_fb_share;
    [Child("invitehead/btn_fb_invite")] private Button btn_fb_invite;
    [Child("invitehead/btn_line_share")] private Button btn_line_share;

    /// <summary>The store's page for each of the three packages, and the picture of a share. The edition that shares sets them.</summary>
    public static (string Usual, string Second, string Fourth) StorePages { get; set; } = ("", "", "");
    public static string SharePicture { get; set; } = "";

    public static void fbshareOnClick(SceneObject? go)
    {
        // The text of the share contains the player's code, so without it nothing is sent.
        if (Mode.ICode is not { } code) return;
        // The fourth package is tested before the second, and anything else gets the usual page.
        Main.MySDKManager.extFunc("fbshare", new Json
        {
            ["title"] = Word("ActivityView_2300"),
            ["explain"] = Word("ActivityView_2400", code.myCode),
            ["desc"] = Word("ActivityView_2500"),
            ["toUrl"] = GameConst.IsFantiVer_4 ? StorePages.Fourth : GameConst.IsFantiVer_2 ? StorePages.Second : StorePages.Usual,
            ["imageUrl"] = SharePicture,
        }.ToString());
    }

    public static void lineShareOnClick(SceneObject? go)
    {
        if (Mode.ICode is { } code)
            Main.MySDKManager.extFunc("lineshare", new Json { ["content"] = Word("ActivityView_2100", code.myCode) }.ToString());
    }

    public void inviteOnClick(SceneObject? go) => Main.MySDKManager.extFunc("getInvitableFriends", "");

    public void onHpflClick(SceneObject? go)
    {
        // The address opens only before the rating and when there is one. The request below goes
        // out in both states, so one click on an unrated game does both.
        if (Mode is { hpflState: NotRated, hpflUrl: not "" }) App.Device.OpenAddress(Mode.hpflUrl);
        if (Mode.hpflState is NotRated or Rated) Mode.SendGethpflReward();
    }

    private void InitOffers()
    {
        btn_fb_share.onClick = fbshareOnClick;
        btn_fb_invite.onClick = inviteOnClick;
        btn_line_share.onClick = lineShareOnClick;
        btn_hpGet.onClick = onHpflClick;
    }

    private void ShowRating()
    {
        if (Mode.list_hpflReward is { } goods) hpflGoods.Show(goods.Take(RatingGoods));
        btn_hpGet.label!.Text = Word(Mode.hpflState == Rated ? "ActivityView_2000" : "ActivityView_1900");
        // In any other state the tab goes, and if it was open another one takes its place.
        SetThere(tab_hp, Mode.hpflState is NotRated or Rated);
    }

    private void ShowBinding()
    {
        Describe(Word("ActivityView_1500"));
        // The state must be set before InitItemList, which builds the row from statusList. The
        // single reward is always offered as claimable here; the row's Claim checks whether a
        // binding is needed.
        viewDic[BIND_REWARD].setItemStatus(0, StatusReward.Get);
        viewDic[BIND_REWARD].InitItemList();
    }

    private void ShowInvitations()
    {
        // Hidden again by HideBanner when the page closes.
        fbInviteObj.SetActive(true);
        Describe(Word("ActivityView_1600") + Mode.InviteNum);
    }

    private void CountInvitations()
    {
        var rewards = Mode.FbInviteRewards;
        // The banner is shared by the tabs, so it is rewritten only while this one is open.
        if (curTab == tab_fbinvite) Describe(Word("ActivityView_1400") + Mode.InviteNum);
        // A gift can be claimed if the server lists an entry at its key and enough friends were
        // invited. Claimed entries are passed as places from 1: entries 0 and 2 become 1 and 3.
        ShowGifts(FBINVITE_REWARD, (gift, key) => key < rewards.Count && Mode.InviteNum >= gift.type,
            [.. Enumerable.Range(1, rewards.Count).Where(place => rewards[place - 1].state == InviteClaimed)]);
    }
}
