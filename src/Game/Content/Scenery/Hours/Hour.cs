namespace Brackenride;

/// <summary>When a level is ridden. By day each country has the light that it was made for.</summary>
public enum Hour { Day, Morning, Dusk, Night }
