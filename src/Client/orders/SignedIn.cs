namespace com.game;

/// <summary>The platform sign-in has completed for the first time: services of the game start.</summary>
[Order]
public enum SignedIn
{
    Atlases,
    ItemSlots,
    Panels,
    MainScreen,
    CommonModels,
    HeadUpWidgets,
    EffectCamera,
    Stories,
    Settings,
    Weather,
}
