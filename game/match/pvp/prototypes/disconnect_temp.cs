namespace LateInnings;

/// <summary>Goes back to the first scene at a touch.</summary>
public class disconnect_temp : Component;
