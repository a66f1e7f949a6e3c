/*
 * Lets a player show equipment in the chat, open a piece that was shown or is up for auction, and
 * praise it. A request to show is answered by 10_50, which Fun_10_50 checks and RespShowEquip
 * turns into a chat line with a link. Looking and praising go through Lifetimes.Map.Ask, whose
 * function works on the answer, while the handler of the same number only passes the code to
 * Refused. New praise counts arrive in Fun_10_53.
 */
namespace com.game.module.Chat;

// Showing a piece of equipment to others, looking at theirs, and praising it.
public sealed partial class ChatControl
{
    private const byte PraisedEquipment = 1;

    /// <summary>Higher types belong to wings, mounts and the other tracks.</summary>
    private const int LastTypeOfHeroes = 6;

    /// <summary>
    /// Negative infinity lets the first show through, however early the clock stands.
    /// </summary>
    private double lastChatEquipShowCd = double.NegativeInfinity;

    public void ReqShowEquip(uint id, byte chatType)
    {
        if (Clock.Time - lastChatEquipShowCd < ChatMode.ChatCD)
        {
            MessageManager.Show(Word("ChatControl_900"));
            return;
        }
        // The wait runs from the request and not from the answer, so a show that the server
        // refuses costs the five seconds too. ReqChatShow, called directly, neither checks nor
        // starts it.
        lastChatEquipShowCd = Clock.Time;
        ReqChatShow(id, chatType);
    }

    public void ReqChatShow(uint id, byte chatType) => Send(Module_10.write_10_50(id, chatType));

    public void ReqShowEquipInfo(ulong roleId, uint id) => Lifetimes.Map.Ask<ChatGetShowMsg_10_51>(Module_10.write_10_51(roleId, id), shown =>
    {
        // An answer without goods, or with goods that are not in the equipment table, opens
        // nothing.
        if (shown.goodsInfo is not [var piece, ..] || BaseDataMgr.instance.Find<SysEquipVo>(piece.goodsId) is not { } row) return;
        if (row.type > LastTypeOfHeroes) WingEquipView.Instance.OpenView(piece, false);
        else EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.NoBtns, PopupRule.B_ManualRule, null, roleId, true, shown.equipList.FirstOrDefault());
    });

    public void ReqShowAuctionEquiptInfo(uint id) => Lifetimes.Map.Ask<ChatGetAuctionHouseShowMsg_10_56>(Module_10.write_10_56(id), static shown =>
    {
        if (BaseDataMgr.instance.Find<SysEquipVo>(shown.goodsId) != null)
            EquiptTipsView.Instance.OpenViewById(shown.goodsId, EquiptTipsState.NoBtns, PopupRule.B_ManualRule, null, null, shown.appraiseAttr);
    });

    public void ReqParise(ulong roleId, byte type, uint id) => Lifetimes.Map.Ask<ChatPraiseMsg_10_52>(Module_10.write_10_52(roleId, type, id), _ =>
    {
        Mode.ShowRoleId = 0;
        MessageManager.Show(Word("ChatControl_800"));
        // Praise for one's own piece raises no event here. The byte and the uint become one uint
        // array, the same shape that UPDATE_PRAISE carries.
        if (roleId != MeVo.instance.Id) Mode.DataUpdateWithParam(ChatMode.UPDATE_PRAISE2, new[] { type, id });
    });

    public void RespShowEquip(ChatShowMsg_10_50 shown)
    {
        if (BaseDataMgr.instance.Find<SysEquipVo>(shown.goodsId) is not { } piece) return;
        var name = StringUtils.Format(GoodsConst.ConvertColorFormat(piece.color, false), $"[{GoodsConst.GetEquiptNameByTransLv(shown.goodsId, shown.transLvl, 0)}]");
        var text = Word("ChatControl_1000", ChatConstant.LINK_TAG_EQUIPT, shown.roleId, shown.id, name);
        // The line is marked special, which keeps the rainbow decoration from painting its link to
        // pieces.
        Mode.AddMsg(shown.roleId, shown.name, shown.sex, shown.job, shown.lvl, shown.vip, text, shown.chatType, shown.customIcon, true,
            shown.chatBeautify, shown.photoFrame, shown.chatBubble);
    }

    private void Fun_10_50(INetData data)
    {
        var message = data.Read<ChatShowMsg_10_50>();
        if (Refused(message.code)) return;
        // The push also brings what others show, so only the player's own piece is confirmed with
        // a message.
        if (message.roleId == MeVo.instance.Id) MessageManager.Show(Word("ChatControl_700"));
        RespShowEquip(message);
    }

    private void Fun_10_51(INetData data) => Refused(data.Read<ChatGetShowMsg_10_51>().code);
    private void Fun_10_56(INetData data) => Refused(data.Read<ChatGetAuctionHouseShowMsg_10_56>().code);
    private void Fun_10_52(INetData data) => Refused(data.Read<ChatPraiseMsg_10_52>().code);

    private void Fun_10_53(INetData data)
    {
        var message = data.Read<ChatUpdatePraiseMsg_10_53>();
        // A piece that is not found is skipped, but listeners are told of the type and id in
        // either case.
        if (message.type == PraisedEquipment) GoodsConst.GetEquipPGoodsInfoById(message.id)?.praise = message.praise;
        Mode.DataUpdateWithParam(ChatMode.UPDATE_PRAISE, new uint[] { message.type, message.id });
    }
}
