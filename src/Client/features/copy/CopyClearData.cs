namespace com.game.module.Copy;

/// <summary>One condition of clearing an instance: so many of something; met when the count is no longer below the target.</summary>
public sealed class CopyClearData
{
    public int id, num, currentValue;
}
