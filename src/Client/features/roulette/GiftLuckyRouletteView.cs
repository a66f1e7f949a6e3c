namespace com.game.module.Roulette;

/// <summary>The lucky roulette.</summary>
[Unbuilt]
public sealed partial class GiftLuckyRouletteView : BaseView<GiftLuckyRouletteView>;
