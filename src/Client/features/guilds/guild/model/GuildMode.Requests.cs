namespace com.game.module.Guild;

public sealed partial class GuildMode
{
    public void CreateGuild(string name, uint icon) => SendOnce(Module_31.write_31_1(name, icon));
    public void DismissGuild() => Send(Module_31.write_31_2());
    public void ManageGuild(byte operation, ulong roleId, byte pos) => SendOnce(Module_31.write_31_3(operation, roleId, pos));
    public void LeaveGuild() => Send(Module_31.write_31_4());
    public void ModifyGuildNotice(string announcement) => Send(Module_31.write_31_5(announcement));
    public void GetGuildBaseInfo(uint guildId) => Send(Module_31.write_31_6(guildId));

    /// <summary>The guild has paid its upkeep.</summary>
    [At(Moment.NewDay)]
    private void RenewOwn()
    {
        if (Me.guildId != 0) GetGuildBaseInfo(Me.guildId);
    }

    public void GetOtherGuildInfo(ushort page, bool mask) => SendOnce(Module_31.write_31_8(page, mask));
    public void FindGuildByName(string guildName) => Send(Module_31.write_31_9(guildName));
    public void FindGuildByOwner(string ownerName) => Send(Module_31.write_31_10(ownerName));
    public void JoinGuild(uint guildId) => SendOnce(Module_31.write_31_11(guildId));
    public void VerifyGuildList() => SendOnce(Module_31.write_31_12());
    public void Verify(ulong roleId, bool result) => SendOnce(Module_31.write_31_13(roleId, result));
    public void Resign() => Send(Module_31.write_31_14());
    public void GetLogList() => SendOnce(Module_31.write_31_15(After(LogData?.page)));
    public void ModifySetting(byte levelLimit, byte autoAccept) => Send(Module_31.write_31_17(levelLimit, autoAccept));
    public void FindGuildByGuildId(uint guildId) => Send(Module_31.write_31_20(guildId));
    public void Hiring() => SendOnce(Module_31.write_31_21());
    public void GetHiringInfo() => Send(Module_31.write_31_22());
    public void RequestGuildContribution() => Send(Module_31.write_31_30());
    public void LearnSkill(uint skillId) => SendOnce(Module_31.write_31_37(skillId));
    public void RequestPrayInfo() => Send(Module_31.write_31_39());
    public void Pray(byte type) => SendAndWait(Module_31.write_31_40(type));
    public void OnekeyApply(List<uint> applyIds) => SendOnce(Module_31.write_31_44(applyIds));
    public void GetGuildGiftInfo() => Send(Module_31.write_31_45());
    public void GetGuildGift() => SendOnce(Module_31.write_31_46());
    public void GetLuckDiceInfo() => Send(Module_31.write_31_47());
    public void GetLuckDice() => SendAndWait(Module_31.write_31_48());
    public void GuildLevelUp() => SendOnce(Module_31.write_31_49());
    public void PresentGiftBox(ulong roleId) => SendOnce(Module_31.write_31_50(roleId));
    public void DepotAuctionItem(uint id, uint price) => SendOnce(Module_31.write_31_52(id, price));
    public void GetMemberList(byte kind) => SendOnce(Module_31.write_31_53(kind, After(GetGuildMembers(kind)?.page)));
    public void ClearVerifyList() => SendOnce(Module_31.write_31_54());
    public void DelGuildDepotItem(uint id) => SendOnce(Module_31.write_31_59(id));
    public void BuyFund() => SendOnce(Module_31.write_31_60());
    public void FeedGuildAnimal(byte type) => SendAndWait(Module_31.write_31_64(type));
    public void ChangeGuildName(string newName) => SendOnce(Module_31.write_31_66(newName));

    // Worship has the same two numbers as the call for recruits, and sends nothing more.
    public void Mobai(ulong toRoleId, byte mobaiType) => Hiring();
    public void GetMobaiReward() => GetHiringInfo();

    [At(RoleEntered.GuildSkills)]
    public void RequestSkillInfo() => Send(Module_31.write_31_36());

    [At(FirstEntry.GuildDevotion)]
    public void GuildDevotionInfo() => Send(Module_31.write_31_38());

    public void GetGuildMembersInfo(uint guildId, bool fromFirst)
    {
        if (fromFirst) guildMembersDic.Remove(guildId);
        SendOnce(Module_31.write_31_7(guildId, After(GetGuildMembersList(guildId)?.page)));
    }

    public void GetDepotInfo()
    {
        DepotItems = null;
        SendOnce(Module_31.write_31_51());
    }

    /// <summary>On the guild's map: asks how many have gone after a robber.</summary>
    public void GetRobberMapInfo(uint id)
    {
        if (MapParser.Instance.MapId == MapTypeConst.Guild_MAP) Send(Module_31.write_31_56(id));
    }

    /// <summary>Calls the guild for help, and goes ahead.</summary>
    public void FightGuildRobberForTeam(uint npcId)
    {
        Send(Module_31.write_31_58(npcId));
        MapMode.Instance.changeScene(MapTypeConst.Guild_Robber_MAP, npcId: npcId);
    }

    public void GetGuildAnimalInfo()
    {
        if (GameConfig.isFuncOpen(UIGuideConst.UI_GUILD_ANIMAL)) Send(Module_31.write_31_63());
    }

    public void GetDungeonPray()
    {
        if (GameConfig.isFuncOpen(UIGuideConst.UI_GUILD_ANIMAL)) Send(Module_31.write_31_65());
    }

    private static byte After(byte? heldPage) => (byte)((heldPage ?? 0) + 1);
}
