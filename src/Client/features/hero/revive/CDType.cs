namespace com.game.module.Revive;

/// <summary>What the countdown in the middle of a war's screen is for.</summary>
public enum CDType { Normal, DIE, QUIT, ActOver }
