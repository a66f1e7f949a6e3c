namespace com.game.module.Skill;

/// <summary>Whom a player fights.</summary>
public enum FightMode { NORMAL, PEACE, ALL, GUILD, CAMP, REDNAME, CAMP_GROUP, SERV, SERV_GUILD }

// Who is whose enemy.
public sealed partial class SkillMode
{
    private const byte MayHitBack = 1;

    /// <summary>Players at whom the player may hit back.</summary>
    public List<ulong> BackKillFlags { get; } = [];

    public void OnBackKillFlag(byte type, ulong id)
    {
        if (id == Me.Id) return;
        if (type != MayHitBack) BackKillFlags.Remove(id);
        else if (!BackKillFlags.Contains(id)) BackKillFlags.Add(id);
        (AppMap.Instance.GetPlayer(id)?.Controller as PlayerControler)?.ResetNameColor();
        AppMap.Instance.ShowSides();
    }

    /// <summary>
    /// Whether one player may attack the other. A map with one mode forces it on everybody; elsewhere the player's own side fights as the
    /// player has chosen, and all others by their camps.
    /// </summary>
    public bool CheckEmenyByFightMode(PlayerVo atk, PlayerVo beAtk)
    {
        var map = MapParser.Instance;
        if (atk == beAtk || atk.IsFollow() && atk.followMasterId == beAtk.Id) return false;
        if (Me.loveId != 0 && Me.loveId == beAtk.Id && map.IsCrystal) return false;
        FightMode? forced = map.MapVo?.choice_pk is [var only] ? (FightMode)only : null;
        var isMySide = atk.Id == Me.Id || atk.IsFollow() && atk.followMasterId == Me.Id;
        if (!isMySide) return AreEnemies(forced ?? FightMode.NORMAL, atk, beAtk);
        if (BackKillFlags.Contains(beAtk.Id)) return true;
        if (map.MapVo is { team_num_min: not 0 } && TeamMode.Instance.CheckTeamMember(beAtk.Id)) return false;
        return AreEnemies(forced ?? (FightMode)Me.pkMode, atk, beAtk);
    }

    private static bool AreEnemies(FightMode mode, PlayerVo atk, PlayerVo beAtk) => mode switch
    {
        FightMode.NORMAL or FightMode.CAMP => atk.fightCamp != beAtk.fightCamp,
        FightMode.ALL => true,
        FightMode.GUILD => atk.Id != beAtk.Id && (atk.guildId == 0 || atk.guildId != beAtk.guildId),
        FightMode.REDNAME => beAtk.IsRedName,
        FightMode.CAMP_GROUP => atk.campGroup != beAtk.campGroup,
        FightMode.SERV => atk.servId != beAtk.servId,
        FightMode.SERV_GUILD => atk.servId != beAtk.servId || atk.guildId != beAtk.guildId,
        _ => false,
    };
}
