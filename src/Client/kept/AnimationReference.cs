namespace com.game.utils;

/// <summary>Keeps clips together with a template, so that they are loaded with it.</summary>
public sealed class AnimationReference : Component
{
    [Stored] public List<Clip> AnimationClips { get; set; } = [];
}
