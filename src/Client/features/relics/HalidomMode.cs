namespace com.game.module.Relics;

[Unbuilt]
public sealed partial class HalidomMode : BaseMode<HalidomMode>
{
    public uint HolyActiveTime { get; set; }
}
