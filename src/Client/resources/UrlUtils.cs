namespace com.game.manager;

/// <summary>Where bundles of models, effects and pictures lie.</summary>
public static partial class UrlUtils
{
    /// <summary>Design data writes "0" for nothing.</summary>
    public static bool isIdValid(string? id) => !string.IsNullOrEmpty(id) && id != "0";

    public static string roleBustUrl(string? id) => isIdValid(id) ? $"Model/Role/{id}_bust/Model/BIP.assetbundle" : "";
}
