namespace com.game.module.Role;

// Worn equipment, titles and the player's own picture.
public sealed partial class RoleControl
{
    private void Fun_5_1(INetData data)
    {
        var message = data.Read<GoodsInfoMsg_5_1>();
        Mode.UpdateEquipsInfo(message.goodsInfo, message.repos);
        GoodsMode.Instance.UpdateEquipReMind();
    }

    private void Fun_5_2(INetData data) => Delete(data.Read<GoodsDeleteMsg_5_2>());

    internal void Delete(GoodsDeleteMsg_5_2 message)
    {
        Mode.deleteEquip(message.id, message.repos);
        GoodsMode.Instance.UpdateEquipReMind();
    }

    private void Fun_14_2(INetData data) => Mode.UpdateEquipInfo(data.Read<SmeltGetEquipInfoMsg_14_2>().info);

    private void Fun_14_25(INetData data)
    {
        var message = data.Read<SmeltLuckExpChangeMsg_14_25>();
        if (Mode.GetEquipPos(GoodsConst.POS_WEAPON) is { } weapon)
        {
            weapon.luck = message.luck;
            weapon.luckExp = message.luckExp;
        }
    }

    private void Fun_42_1(INetData data) => Mode.UpdateTitleList(data.Read<TitleInfoMsg_42_1>());

    private void Fun_42_2(INetData data)
    {
        var message = data.Read<TitlePutOnOffMsg_42_2>();
        if (Refused(message.code)) return;
        var others = Me.titleList.Where(id => id != message.titleId);
        Me.titleList = message.op == RoleMode.PutOn ? [.. others, message.titleId] : [.. others];
        Mode.UpdateTitlePutOnOff();
    }

    private void Fun_42_3(INetData data) => Me.consumeDiam = data.Read<TitleConsumeDiamMsg_42_3>().consumeDiam;

    /// <summary>How the review of the player's picture stands.</summary>
    private void Fun_11_4(INetData data)
    {
        var message = data.Read<SettingCustomIconMsg_11_4>();
        Log.Info($"the own picture: code {message.code}");
        if (Refused(message.code)) return;
        var tag = message.customIcon;
        Me.custom_icon = Mode.HeadIconCheck(tag);
        Me.isShowSq = tag == RoleMode.UnderReview;
        switch (tag)
        {
            case "":
                Me.icon_state = 0;
                break;
            case RoleMode.UnderReview:
                Me.icon_state = 1;
                Me.MyHeadIconPass = false;
                CommunityMode.Instance.DataUpdate(CommunityMode.UPDATE_HEADICON_AFTER_SET);
                break;
            case RoleMode.Rejected:
                Me.icon_state = 2;
                MessageManager.Show(Word("RoleControl_1400"));
                CommunityMode.Instance.DataUpdate(CommunityMode.UPDATE_HEADICON_FAIL_RETURN);
                break;
            default:
                Me.icon_state = 3;
                Me.MyHeadIconPass = true;
                Mode.DataUpdateWithParam(RoleMode.Update_AVATAR_UPLOAD, null);
                Mode.DataUpdateWithParam(RoleMode.UPDATE_AVATAR_IMAGE, $"{Me.Id}");
                break;
        }
    }
}
