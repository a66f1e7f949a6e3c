namespace com.game.module.Melee;

[Unbuilt]
public sealed partial class PVPLuanDouMode : BaseMode<PVPLuanDouMode>;
