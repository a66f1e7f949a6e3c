namespace com.game.module.Role;

/// <summary>What a character sheet tells of somebody, be it the player or another.</summary>
/// <param name="Picture">The tag of an own photo.</param>
/// <param name="Elements">How many worn pieces are of ice, fire and thunder.</param>
public sealed record RoleFacts(
    ulong Id, byte Job, string Picture, string Name, int Level, byte Camp, string Lover, ulong Power, uint Charm, byte Achievement, uint Medal,
    byte Fame, uint GuildId, string GuildName, BaseRoleVo Attributes, (int Ice, int Fire, int Thunder) Elements)
{
    public static RoleFacts Of(MeVo me) => new(
        me.Id, me.job, me.custom_icon, me.Name ?? "", me.Level, me.campGroup, me.loveName ?? "", me.FightPoint, me.charm, me.AchieveLvl, me.medalID,
        me.FameTitleId, me.guildId, me.guildName, me, (Mode.IceEquipNum, Mode.FireEquipNum, Mode.ThunderEquipNum));

    public static RoleFacts Of(PRoleAttr other)
    {
        var attributes = new BaseRoleVo();
        attributes.setAttrByPBase(other.attr, setCurHpMp: true);
        return new(
            other.id, other.job, other.customIcon, other.name, other.level, other.campGroup, other.loveName, other.attr.fightPoint, other.charm,
            other.achieveLvl, other.medal, other.fameLvl, other.guildId, other.guildName, attributes,
            (Mode.OtherIceEquipNum, Mode.OtherFireEquipNum, Mode.OtherThunderEquipNum));
    }

    private static RoleMode Mode => RoleMode.Instance;
}

/// <summary>The keys of the texts in which the two sheets differ.</summary>
/// <param name="Level">Behind a level of the first life.</param>
/// <param name="Lives">Behind the number of finished lives; <paramref name="InThisLife"/> follows the level after it.</param>
/// <param name="EndOfLife">Behind the number of finished lives at the very last level of one.</param>
public sealed record SheetWords(
    string Level, string Lives, string InThisLife, string EndOfLife, string NoCamp, string Sugar, string Salt, string NoAchievement, string NoMedal, string NoFame)
{
    public string LevelText(int level)
    {
        const int life = RoleRebornMode.REBORN_LV;
        if (level <= life) return level + Word(Level);
        return level % life == 0 ? level / life - 1 + Word(EndOfLife) : level / life + Word(Lives) + level % life + Word(InThisLife);
    }
}
