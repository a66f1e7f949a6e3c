namespace com.game.module.ResourceFight;

/// <summary>The lottery after a fight for resources.</summary>
[Unbuilt]
public sealed partial class ResourceFightView : BaseView<ResourceFightView>;
