namespace com.game.module.FightAwake;

[Unbuilt]
public sealed partial class FightAwakeControl : BaseControl<FightAwakeControl>
{
    public void SetWork(byte opt) => AppNet.gameNet.send(Module_108.write_108_3(opt));
}
