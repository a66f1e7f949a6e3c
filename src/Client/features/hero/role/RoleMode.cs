namespace com.game.module.Role;

/// <summary>
/// The player's own character beyond its record: what it wears, its titles, its picture, and the other player whom it has looked at last.
/// Most features that ask the server something about the role do it here.
/// </summary>
public sealed partial class RoleMode : BaseMode<RoleMode>
{
    public const int
        UPDATE_VIGOUR = 1,
        UPDATE_BUFF = 2,
        UPDATE_FORTUNE = 3,
        UPDATE_OTHER_INFO = 4,
        PLAYER_UPGRADE_INFO = 5,
        UPDATE_ROLE_ATTR = 6,
        UPDATE_ROLE_RELIFE = 7,
        UPDATE_EQUIP = 8,
        UPDATE_OTHER_EQUIP = 9,
        UPDATE_TITLE_LIST = 11,
        UPDATE_TITLE = 12,
        UPDATE_WORLD_LV = 13,
        UPDATE_EXP = 17,
        UPDATE_ONLINE_HOOK = 65,
        UpdatePKMode = 8888,
        UPDATE_CONTROL_STATE = 9999;

    /// <summary>With a parameter: the role's id as text; none for an upload.</summary>
    public const int UPDATE_AVATAR_IMAGE = 14, Update_AVATAR_UPLOAD = 15, UPDATE_AVATAR_DELETE = 16;

    /// <summary>With a parameter: the point above a monster that the player has slain; the id of a fallen player; that of a fallen monster.</summary>
    public const int UPDATE_MONSTER_ANGER = 5813, UPDATE_ROLE_DIE = 40006, UPDATE_MONSTER_DIE = 40007;

    public enum BuyVigourFrom : byte { DEFAULT, FAST_FIGHT }

    /// <summary>Those whom the game's masters have marked.</summary>
    private List<PGmZhy> listZdy = [];

    /// <summary>The player may steer.</summary>
    public static bool AllowControlSelf
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Instance.DataUpdate(UPDATE_CONTROL_STATE);
        }
    } = true;

    public override bool ShowTips => GoodsMode.Instance.ShowTips || ClosetMode.Instance.ShowTips;

    /// <summary>The name that was typed when the role was created.</summary>
    public string roleName { get; set; } = "";

    public ushort WorldLv { get; set; }

    /// <summary>What a player below the world's level gains more, in ten-thousandths.</summary>
    public uint WorldLvExpAddPercent { get; set; }

    /// <summary>The experience gained while the game went on without its player.</summary>
    public uint exp;

    public uint GetWorldExpAdd(uint exp) => (uint)MathF.Ceiling((WorldLvExpAddPercent / 10000f + 1) * exp);

    public bool isZdy(ulong roleId) => listZdy.Exists(entry => entry.id == roleId);

    public string GetServerName(ushort serverId) => Word("PVPDuelRankCrossView_300", serverId);

    public ushort GetServerIndex(ushort serverId) => serverId;

    public void UpdateAttr()
    {
        AttributeTipsView.Instance.UpdateMeAttribute();
        DataUpdate(UPDATE_ROLE_ATTR);
    }

    public void UpdateFortune() => DataUpdate(UPDATE_FORTUNE);

    public void UpdateReLife() => DataUpdate(UPDATE_ROLE_RELIFE);

    public void UpdateVigour() => DataUpdate(UPDATE_VIGOUR);

    public void UpdateZdy(List<PGmZhy> list) => listZdy = list;

    public void UpdateWorldLv(ushort worldLv, uint addPercent)
    {
        WorldLv = worldLv;
        WorldLvExpAddPercent = addPercent;
        DataUpdate(UPDATE_WORLD_LV);
    }

    public void OnChangePKMode(byte pkMode)
    {
        MeVo.instance.pkMode = pkMode;
        AppMap.Instance.ShowSides();
        DataUpdate(UpdatePKMode);
    }

    public void UpdateOnLineHookValue(uint exp)
    {
        if (BattleSkillsView.Existing is { gameObject: not null } skills) skills.BtnOnLineHook();
        this.exp = exp;
        DataUpdate(UPDATE_ONLINE_HOOK);
    }

    /// <summary>Whether the account is still a guest's, in the one edition that binds accounts.</summary>
    public bool TwCheckNeedBind() => !AppStart.IsDebug() && GameConst.IsFantiVer && SDKManager.instance is { NeedsBinding: true };

    public void TwBindUser(string content)
    {
        if (!AppStart.IsDebug()) SDKManager.instance?.extFunc("bind", new Json { ["content"] = content }.ToString());
    }

    /// <summary>The player has turned. Scripts may tell the server.</summary>
    public void SendStatuChange() { }
}
