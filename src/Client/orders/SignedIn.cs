namespace com.game;

/// <summary>The platform sign-in has completed for the first time: services of the game start.</summary>
[Order]
public enum SignedIn
{
    Atlases,
    ItemSlots,
    Panels,
    CommonModels,
    HeadUpWidgets,
    EffectCamera,
    Stories,
    Settings,
    Weather,
}
