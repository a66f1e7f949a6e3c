using System.Numerics;

namespace com.game.module.Guide;

public sealed partial class GuideView
{
    /// <summary>Where the menu's buttons go to make room for one that flies in.</summary>
    [Unbuilt] public Dictionary<SceneObject, Vector3> moveButtons { get; } = [];
}
