namespace com.game.module.Mount;

[Unbuilt]
public sealed partial class MountAdvanceMode : BaseMode<MountAdvanceMode>
{
    public MountAdvanceInfoMsg_68_1? m_CurMountInfo { get; set; }
}
