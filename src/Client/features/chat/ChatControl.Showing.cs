/*
 * Sends the requests to show, inspect and praise equipment, and handles the answers of the same
 * numbers. The owner's id is kept between request and answer, because the handlers take it from
 * the fields and not from the message. Answers to the two requests that wait pass through
 * DetailsCame, which ends the waiting. RespShowEquip turns a shown piece into a line of the chat.
 */
namespace com.game.module.Chat;

// Showing a piece of equipment to others, looking at theirs, and praising it.
public sealed partial class ChatControl
{
    private const byte PraisedEquipment = 1;

    /// <summary>Higher types belong to wings, mounts and the other tracks.</summary>
    private const int LastTypeOfHeroes = 6;

    /// <summary>Whose piece was last asked for, and whose was last praised.</summary>
    private ulong roleIdTemp, roleIdParise;
    /// <summary>
    /// Negative infinity lets the first request through, as the time since then is infinite.
    /// </summary>
    private double lastChatEquipShowCd = double.NegativeInfinity;

    public void ReqShowEquip(uint id, byte chatType)
    {
        // A refused try leaves the stored time alone, so repeated clicks do not lengthen the wait.
        if (Clock.Time - lastChatEquipShowCd < ChatMode.ChatCD)
        {
            MessageManager.Show(Word("ChatControl_900"));
            return;
        }
        lastChatEquipShowCd = Clock.Time;
        ReqChatShow(id, chatType);
    }

    /// <summary>
    /// Sends at once, without the pause that ReqShowEquip keeps between two requests.
    /// </summary>
    public void ReqChatShow(uint id, byte chatType) => Send(Module_10.write_10_50(id, chatType));

    /// <summary>
    /// The owner is stored while the argument is evaluated, so before the request leaves; Fun_10_51
    /// passes it to the tips.
    /// </summary>
    public void ReqShowEquipInfo(ulong roleId, uint id) => SendAndWait(Module_10.write_10_51(roleIdTemp = roleId, id));

    public void ReqShowAuctionEquiptInfo(uint id) => SendAndWait(Module_10.write_10_56(id));

    public void ReqParise(ulong roleId, byte type, uint id) => Send(Module_10.write_10_52(roleIdParise = roleId, type, id));

    public void RespShowEquip(ChatShowMsg_10_50 shown)
    {
        // A piece that is not in the equipment data makes no line.
        if (BaseDataMgr.instance.Find<SysEquipVo>(shown.goodsId) is not { } piece) return;
        var name = StringUtils.Format(GoodsConst.ConvertColorFormat(piece.color, false), $"[{GoodsConst.GetEquiptNameByTransLv(shown.goodsId, shown.transLvl, 0)}]");
        // The link carries the owner's and the piece's id, the same pair that ReqShowEquipInfo
        // takes.
        var text = Word("ChatControl_1000", ChatConstant.LINK_TAG_EQUIPT, shown.roleId, shown.id, name);
        Mode.AddMsg(shown.roleId, shown.name, shown.sex, shown.job, shown.lvl, shown.vip, text, shown.chatType, shown.customIcon, true,
            shown.chatBeautify, shown.photoFrame, shown.chatBubble);
    }

    private void Fun_10_50(INetData data)
    {
        var message = data.Read<ChatShowMsg_10_50>();
        if (Refused(message.code)) return;
        if (message.roleId == MeVo.instance.Id) MessageManager.Show(Word("ChatControl_700"));
        RespShowEquip(message);
    }

    private void Fun_10_51(INetData data)
    {
        var message = data.Read<ChatGetShowMsg_10_51>();
        // DetailsCame stands first, since the waiting window must close even when the list is
        // empty or the row is missing.
        if (!DetailsCame(message.code) || message.goodsInfo is not [var piece, ..] || BaseDataMgr.instance.Find<SysEquipVo>(piece.goodsId) is not { } row) return;
        // Type 6 still opens the equipment tips; type 7 goes to WingEquipView.
        if (row.type > LastTypeOfHeroes) WingEquipView.Instance.OpenView(piece, false);
        else EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.NoBtns, PopupRule.B_ManualRule, null, roleIdTemp, true, message.equipList.FirstOrDefault());
    }

    private void Fun_10_56(INetData data)
    {
        var message = data.Read<ChatGetAuctionHouseShowMsg_10_56>();
        if (DetailsCame(message.code) && BaseDataMgr.instance.Find<SysEquipVo>(message.goodsId) != null)
            EquiptTipsView.Instance.OpenViewById(message.goodsId, EquiptTipsState.NoBtns, PopupRule.B_ManualRule, null, null, message.appraiseAttr);
    }

    private void Fun_10_52(INetData data)
    {
        var message = data.Read<ChatPraiseMsg_10_52>();
        if (Refused(message.code)) return;
        Mode.ShowRoleId = 0;
        MessageManager.Show(Word("ChatControl_800"));
        // Praise for one's own piece raises no UPDATE_PRAISE2.
        if (roleIdParise != MeVo.instance.Id) Mode.DataUpdateWithParam(ChatMode.UPDATE_PRAISE2, new uint[] { message.type, message.id });
    }

    private void Fun_10_53(INetData data)
    {
        var message = data.Read<ChatUpdatePraiseMsg_10_53>();
        // Only type 1 writes the new count, and only if the piece is found; the update below is
        // raised in either case.
        if (message.type == PraisedEquipment) GoodsConst.GetEquipPGoodsInfoById(message.id)?.praise = message.praise;
        Mode.DataUpdateWithParam(ChatMode.UPDATE_PRAISE, new uint[] { message.type, message.id });
    }

    /// <summary>
    /// Tells whether the answer came without a refusal. The waiting window closes before the code
    /// is looked at, so a refusal ends the wait too; it also forgets the owner.
    /// </summary>
    private bool DetailsCame(uint code)
    {
        WaitingView.Instance.CloseView();
        if (!Refused(code)) return true;
        roleIdTemp = 0;
        return false;
    }
}
