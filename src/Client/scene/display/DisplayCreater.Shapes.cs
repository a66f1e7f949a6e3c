namespace com.world.bases;

// Shapes that tasks and stories give to a player. Whoever changes the record then lets the display build its body anew.
public static partial class DisplayCreater
{
    private const int PlayersBody = 2;

    /// <summary>Makes the player's record ready for a new scene: a task's shape stays, that of a card is looked up again, others end.</summary>
    public static void InitMeVoChange(MeVo vo)
    {
        vo.ModelID = vo.SysRoleBaseInfo?.Model;
        if (vo is { ChangedBody: true, ChangedTriggerType: GameConst.CHANGE_TRIGGER_TASK })
        {
            SetMeVoChange(vo, vo.ChangeId, null);
            return;
        }
        vo.ChangedBody = false;
        if (vo.BuffList is { } waiting) CheckChangeCard(vo, waiting, null);
        else CheckChangeCard(vo);
        vo.BuffList = null;
    }

    /// <summary>Gives the record an NPC's shape, or dresses the player as one.</summary>
    public static void SetMeVoChange(PlayerVo vo, uint changeId, Action<BaseDisplay>? callback)
    {
        vo.ChangeId = changeId;
        vo.ChangedBody = true;
        vo.ChangeAttackRadio = 1;
        if (callback != null) vo.ModelLoadCallBack = callback;
        if (BaseDataMgr.instance.GetNpcVoById(changeId) is not { } row) return;
        vo.ChangedTargetType = row.model_url == PlayersBody ? GameConst.CHANGE_TARGET_ROLE : GameConst.CHANGE_TARGET_NPC;
        if (row is { is_job: true, change: [var fashion, var wing, var weapon, var mount, var grade, ..] })
        {
            vo.fashionId = ForJob(fashion) is not 0 and var look ? look : vo.OrgFashionId;
            vo.WingId = ForJob(wing) is not 0 and var wings ? wings : vo.OrgWingId;
            if (weapon != 0) vo.WeaponId = (uint)weapon;
            vo.MountId = (uint)mount;
            vo.MountGrade = (byte)grade;
            return;
        }
        vo.ClothUrl = UrlUtils.npcModeUrl($"{row.model}", row.model_url);
        vo.Mapping = UrlUtils.npcMappingUrl($"{row.model}", row.print, row.model_url);
        vo.MountId = 0;
        vo.WingId = 0;
    }
}
