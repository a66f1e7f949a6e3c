namespace com.game.module.Npc;

/// <summary>
/// Something that an NPC offers, by its guide id. As it is, it follows that guide. A feature that needs another label, rule or click
/// derives from it in its own folder.
/// </summary>
public class NpcFunction(int id)
{
    public int Id => id;

    /// <summary>It has a gate, the server has not closed it, and its own rule agrees.</summary>
    public bool IsOffered => Gate != null && GameConfig.isFuncOpen(id) && IsWanted;

    public virtual string Label => Gate?.name ?? "";

    /// <summary>When it is all that the NPC does, it is chosen after a second.</summary>
    public virtual bool StartsByItself => false;

    protected virtual bool IsWanted => true;

    /// <summary>The actor that is talked to, when the server has sent it.</summary>
    protected static uint ServerNpcId => NpcDialogView.Instance.ServerNpcId;

    private SysGuideLimitVo? Gate => BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)id);

    public virtual void Click(uint npcId) => UIGuideConst.openByUIGuideID2(id);
}

/// <summary>Knows the functions that features have made their own.</summary>
public static class NpcFunctions
{
    private static readonly Dictionary<int, NpcFunction> Known = Declared.Each<NpcFunction>().ToDictionary(static function => function.Id);

    public static NpcFunction Of(int id) => Known.GetValueOrDefault(id) ?? new(id);
}
