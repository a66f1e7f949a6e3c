namespace com.game.module.Wardrobe;

/// <summary>The kinds of things that hang in the wardrobe.</summary>
public enum ClosetDataType { all, god, fashion, wing, photoframe, bubbles }
