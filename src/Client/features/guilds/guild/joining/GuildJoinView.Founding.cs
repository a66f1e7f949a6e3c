/*
 * Handles founding a guild inside the join window: one button opens the form, and the other two
 * cancel it or submit the name. InitFounding must run once from Init.
 */
namespace com.game.module.Guild;

public sealed partial class GuildJoinView
{
    [Child("btn_create")] private Button btnOpenCreate;
    [Child("create")] private SceneObject createObj;
    [Child("create/inp_zongpaimingcheng")] private TextInput inpGuildName;
    [Child("create/btn_create")] private Button btnCreateGuild;
    [Child("create/btn_cancel")] private Button btnCancelCreate;
    [Child("create/tili/icon")] private Sprite costIcon;
    [Child("create/tili/value")] private Label costValue;

    private void InitFounding()
    {
        // The first entry is the icon's sprite name, the second the amount as text.
        var cost = DifferentManager.instance.GetCreateGuildLingShi();
        costIcon.SpriteName = cost[0];
        costValue.Text = cost[1];
        GuildNames.Describe(inpGuildName);
        btnOpenCreate.onClick = _ => createObj.SetActive(true);
        btnCancelCreate.onClick = _ => createObj.SetActive(false);
        btnCreateGuild.onClick = _ => CreateGuildClick();
    }

    /// <summary>Whether the player can pay is for the server to say.</summary>
    private void CreateGuildClick()
    {
        // Take has already told the player what is wrong, so nothing more is said here.
        if (GuildNames.Take(inpGuildName) is not { } name) return;
        var money = (StoreShopConst.MoneyType)BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.TypeGuild)!.money;
        // Only the displayed name goes through Verbatim; the server gets it as typed, trimmed.
        WhileOpen.Ask(Word("GuildView_1100", Verbatim(name), costValue.Text, StoreShopConst.getMoneyNameByMoneyType(money)), () => Mode.CreateGuild(name, 0));
    }
}
