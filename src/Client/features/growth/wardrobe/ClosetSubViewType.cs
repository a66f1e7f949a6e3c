namespace com.game.module.Wardrobe;

/// <summary>The pages of the wardrobe: wearing, strengthening, enchanting, infusing.</summary>
public enum ClosetSubViewType { huanhua, qianghua, fumo, guanzhu }
